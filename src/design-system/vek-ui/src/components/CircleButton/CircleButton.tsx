import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { useTranslation } from '@/i18n'
import { CircleIcon } from '@/icons'
import { constColors, readableOn } from '@/theme'

type CircleButtonProps = {
  onPress: () => unknown
  /** Of the disc, as `fillOpacity`. */
  backgroundColor: string
  fillOpacity?: number
  /** Of the symbol; what can be read on the disc when absent. */
  color?: string
  style?: StyleProp<ViewStyle>
} & ({ type: 'back' | 'close'; label?: never } | { type: 'settings'; label: string })

/** The small round button in a corner of a screen or a step. */
export const CircleButton = ({
  backgroundColor,
  color,
  fillOpacity = 1,
  label,
  onPress,
  style,
  type,
}: CircleButtonProps) => {
  const t = useTranslation()
  // Half of the page shines through such a disc, which darkens it in dark mode.
  const readable = fillOpacity > 0.5 ? readableOn(backgroundColor) : constColors.constWhite
  return (
    <Pressable
      aria-label={label ?? t(type === 'back' ? 'global.button.back' : 'global.button.close')}
      hitSlop={10}
      onPress={() => onPress()}
      role="button"
      style={style}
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
