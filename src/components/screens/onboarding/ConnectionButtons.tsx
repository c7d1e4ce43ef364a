import { View, type StyleProp, type ViewStyle } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { makeStyles } from '@/theme'

interface ConnectionButtonsProps {
  connectColor: string
  connectTextColor: string
  skipTextColor: string
  skipKey: string
  loading?: boolean
  onConnect: () => void
  onSkip: () => void
  style?: StyleProp<ViewStyle>
}

/** The buttons at the foot of a step that connects a health store. */
export const ConnectionButtons = (props: ConnectionButtonsProps) => {
  const t = useTranslation()
  const styles = useStyles()
  return (
    <View style={[styles.buttons, props.style]}>
      <VekButton
        backgroundColor={props.connectColor}
        loading={props.loading}
        onPress={props.onConnect}
        title={t('onboarding.button.connect').toUpperCase()}
        titleStyle={[styles.title, { color: props.connectTextColor }]}
        type="round"
      />
      <VekButton
        backgroundColor="transparent"
        onPress={props.onSkip}
        title={t(props.skipKey).toUpperCase()}
        titleStyle={[styles.title, { color: props.skipTextColor }]}
        type="round"
      />
    </View>
  )
}

const useStyles = makeStyles(({ fontBold }) => ({
  buttons: { alignSelf: 'stretch', gap: 8, marginHorizontal: 16 },
  title: { ...fontBold, fontSize: 12, letterSpacing: 1 },
}))
