import { memo, type ComponentProps } from 'react'
import { VekButton } from '../VekButton/VekButton'

type RoundButtonProps = Omit<ComponentProps<typeof VekButton>, 'disabled'> & {
  /** A number disables the button unless it is 0. */
  disabled?: boolean | number
  /** Removes the background. */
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
