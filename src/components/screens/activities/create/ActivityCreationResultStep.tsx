import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Vibration, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { errorAnimation, successAnimation } from '@/design-system/vek-ui'
import { VectorAnimation } from '@/device/VectorAnimation'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'
import { Container, Content, SlideIn, Subtitle, Title } from './pieces'

const SHOWN_FOR = 3000

/** Says whether the activity was added, and closes the modal by itself. */
export const ActivityCreationResultStep = ({
  closeModal,
  success,
}: {
  closeModal: () => void
  success: boolean
}) => {
  const t = useTranslation()
  const close = useEffectEvent(closeModal)
  useEffect(() => {
    Vibration.vibrate(100)
    const timer = setTimeout(close, SHOWN_FOR)
    return () => clearTimeout(timer)
  }, [])

  const outcome = success ? 'success' : 'error'
  return (
    <SlideIn>
      <Container style={styles.step}>
        <CountdownBar />
        <VectorAnimation
          autoPlay
          loop={false}
          resizeMode="cover"
          source={success ? successAnimation : errorAnimation}
          style={styles.animation}
        />
        <Content role="alert">
          <Title>{t(`modals.createActivity.activityCreation.${outcome}Title`)}</Title>
          <Subtitle>{t(`modals.createActivity.activityCreation.${outcome}Subtitle`)}</Subtitle>
        </Content>
      </Container>
    </SlideIn>
  )
}

const CountdownBar = () => {
  const { colors } = useTheme()
  const share = useSharedValue(0)
  useEffect(() => {
    share.value = withTiming(100, { duration: SHOWN_FOR, easing: Easing.linear })
  }, [share])
  const filling = useAnimatedStyle(() => ({ width: `${share.value}%` }))
  return (
    <View style={[styles.bar, styles.track, { backgroundColor: colors.grey40 }]}>
      <Animated.View style={[styles.bar, { backgroundColor: colors.grey80 }, filling]} />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { paddingBottom: 28, paddingTop: 12 },
  animation: { height: 64, marginTop: 24, width: 64 },
  bar: { borderRadius: 2, height: 4 },
  track: { width: 60 },
})
