import { Switch } from 'react-native'
import { useTheme } from '@/theme'

interface VekSwitchProps {
  isEnabled: boolean
  /** Called with the new value. The switch moves only once the caller passes that as `isEnabled`. */
  onValueChange: (isEnabled: boolean) => void
  disabled?: boolean
  /** Name of the switch for screen readers. */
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
      // In a browser, the thumb has a separate colour for the switched-on state.
      {...{ activeThumbColor: colors.constWhite }}
    />
  )
}
