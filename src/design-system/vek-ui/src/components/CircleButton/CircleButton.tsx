import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { useTranslation } from '@/i18n'
import { CircleIcon } from '@/icons'
import { constColors, readableOn } from '@/theme'

type CircleButtonProps = {
  onPress: () => unknown
  /** Colour of the disc. */
  backgroundColor: string
  fillOpacity?: number
  /** Colour of the symbol. Defaults to one that is readable on the disc. */
  color?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
} & ({ type: 'back' | 'close'; label?: never } | { type: 'settings'; label: string })

/** The small round button in a corner of a screen or a step. */
export const CircleButton = ({
  backgroundColor,
  color,
  disabled,
  fillOpacity = 1,
  label,
  onPress,
  style,
  type,
}: CircleButtonProps) => {
  const t = useTranslation()
  // The page shines through a disc of low opacity and darkens it in dark mode, so the symbol is white.
  const readable = fillOpacity > 0.5 ? readableOn(backgroundColor) : constColors.constWhite
  return (
    <Pressable
      aria-label={label ?? t(type === 'back' ? 'global.button.back' : 'global.button.close')}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onPress()}
      role="button"
      style={[style, disabled && { opacity: 0.5 }]}
    >
      <CircleIcon
        backgroundColor={backgroundColor}
        color={color || readable}
        fillOpacity={fillOpacity}
        type={type}
      />
    </Pressable>
  )
}
