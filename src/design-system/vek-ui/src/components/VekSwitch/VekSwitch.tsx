import { Switch } from 'react-native'
import { useTheme } from '@/theme'

interface VekSwitchProps {
  isEnabled: boolean
  /** Called with the new position. It shows only once the caller gives it as `isEnabled`. */
  onValueChange: (isEnabled: boolean) => void
  disabled?: boolean
  /** What screen readers call the switch. */
  accessibilityLabel: string
}

export const VekSwitch = ({ isEnabled, ...rest }: VekSwitchProps) => {
  const { colors } = useTheme()
  return (
    <Switch
      {...rest}
      value={isEnabled}
      style={rest.disabled && { opacity: 0.5 }}
      trackColor={{ true: colors.primary, false: colors.grey60 }}
      thumbColor={colors.constWhite}
      // In a browser the thumb has a second colour for "on".
      {...{ activeThumbColor: colors.constWhite }}
    />
  )
}
