import type { ViewProps } from 'react-native'

/**
 * A browser takes the focus away as soon as the button of the mouse goes down. In the input itself,
 * unless it is disabled, that press has to place the caret and to begin a selection.
 */
export const keepFocus = {
  onMouseDown: (event: Event) => {
    if (!(event.target as Element).matches(':read-write')) event.preventDefault()
  },
} as ViewProps
