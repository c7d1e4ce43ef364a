import { useContext, useEffect } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated'
import { useSelector } from 'react-redux'
import { ActivityIcon, getContextIcon } from '@/design-system/vek-ui/feed'
import { getSportName } from '@/engine/utils/sportName'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { getClientDisplay } from '@/state'
import { textOn, useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'
import { useSportGradients } from '../useSportGradients'
import { AnimatedColorButton } from './AnimatedColorButton'
import { Container, Content, SlideIn, Subtitle, TextButton, Title } from './pieces'

interface ConfirmActivityStepProps {
  activityType?: string
  loading: boolean
  onPressCancel: () => void
  onPressConfirm: () => void
}

/** Asks the member to vouch for the activity. */
export const ConfirmActivityStep = ({
  activityType = '',
  loading,
  onPressCancel,
  onPressConfirm,
}: ConfirmActivityStepProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const contextIcons = useContext(AppContext)?.contextIcons
  const clientName = useSelector(getClientDisplay)?.name
  const type = activityType.toLowerCase()
  const cancel = t('modals.createActivity.confirmation.cancelButton')
  const confirm = t('modals.createActivity.confirmation.confirmButton')
  return (
    <SlideIn>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <Container>
          <View style={styles.icon}>
            {getContextIcon({ contextIcons, type }) ?? <GrowingIcon type={type} />}
          </View>
        </Container>
        <Content>
          <Title>
            {t('modals.createActivity.confirmation.title', {
              activityType: getSportName(activityType, t),
            })}
          </Title>
          <Subtitle>{t('modals.createActivity.confirmation.subtitle', { clientName })}</Subtitle>
        </Content>
      </ScrollView>
      <AnimatedColorButton
        activeColor={colors.grey20}
        aria-busy={loading}
        aria-label={cancel}
        initialColor={colors.white}
        onPress={loading ? undefined : onPressCancel}
      >
        {loading ? <ActivityIndicator color={colors.grey80} /> : <TextButton>{cancel}</TextButton>}
      </AnimatedColorButton>
      <AnimatedColorButton
        aria-busy={loading}
        aria-label={confirm}
        onPress={loading ? undefined : onPressConfirm}
      >
        {loading ? (
          <ActivityIndicator color={textOn(colors.primary)} />
        ) : (
          <TextButton isValid>{confirm}</TextButton>
        )}
      </AnimatedColorButton>
    </SlideIn>
  )
}

const GrowingIcon = ({ type }: { type: string }) => {
  const { gradientOf } = useSportGradients()
  const scale = useSharedValue(0)
  useEffect(() => {
    scale.value = withDelay(600, withSpring(1, springConfig({ tension: 180, friction: 12 })))
  }, [scale])
  const growth = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }))
  return (
    <Animated.View style={growth}>
      <ActivityIcon gradient={gradientOf(type)} size={72} type={type} withWrapper />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  body: { paddingBottom: 8, paddingTop: 28 },
  // An edition's own icon fills its parent.
  icon: { height: 72, width: 72 },
})
