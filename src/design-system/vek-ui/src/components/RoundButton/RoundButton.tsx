import { memo, type ComponentProps } from 'react'
import { VekButton } from '../VekButton/VekButton'

type RoundButtonProps = Omit<ComponentProps<typeof VekButton>, 'disabled'> & {
  /** A number counts as its truth value. */
  disabled?: boolean | number
  /** Without a ground. */
  clear?: boolean
}

/** A `VekButton` that does not fade while pressed. */
export const RoundButton = memo(function RoundButton({
  activeOpacity = 1,
  buttonStyle,
  clear = false,
  disabled,
  ...button
}: RoundButtonProps) {
  return (
    <VekButton
      {...button}
      activeOpacity={activeOpacity}
      buttonStyle={[
        buttonStyle,
        button.type === 'round' && { borderRadius: 25 },
        clear && { backgroundColor: 'transparent' },
      ]}
      disabled={Boolean(disabled)}
    />
  )
})
