import type { ViewProps } from 'react-native'

/** A browser takes the focus away as soon as the button of the mouse goes down. */
export const keepFocus = {
  onMouseDown: (event: Event) => event.preventDefault(),
} as ViewProps
