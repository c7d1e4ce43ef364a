import { VekButton, type ButtonStyle } from '@/design-system/vek-ui'
import { makeStyles, textOn, useRegisteredTheme } from '@/theme'
import { getJoinTextColor } from './joinStyles'

interface JoinButtonProps {
  title: string
  onPress: () => unknown
  /** The background. Without it the button has the edition's primary colour. */
  color?: string
  /** Leaves out the background, for the less important of two buttons. */
  isPlain?: boolean
  isBusy?: boolean
  isDisabled?: boolean
  style?: ButtonStyle
}

export const JoinButton = ({
  color,
  isBusy,
  isDisabled,
  isPlain,
  onPress,
  style,
  title,
}: JoinButtonProps) => {
  const theme = useRegisteredTheme()
  const styles = useStyles()
  const ground = isPlain ? theme.colors.secondary : (color ?? theme.colors.primary)
  return (
    <VekButton
      backgroundColor={isPlain ? 'transparent' : ground}
      backgroundColorDisabled={isPlain ? 'transparent' : undefined}
      buttonStyle={[styles.button, style]}
      disabled={isDisabled}
      disabledTitleStyle={isPlain ? styles.faded : styles.disabledTitle}
      loading={isBusy}
      onPress={() => void onPress()}
      title={title.toLocaleUpperCase()}
      titleStyle={[styles.title, { color: getJoinTextColor(theme, ground) }]}
      type="round"
    />
  )
}

const useStyles = makeStyles(({ colors }) => ({
  button: { height: 50, width: '80%' },
  title: { fontSize: 12, letterSpacing: 1 },
  faded: { opacity: 0.5 },
  disabledTitle: { color: textOn(colors.disabled, colors.constGrey20) },
}))
