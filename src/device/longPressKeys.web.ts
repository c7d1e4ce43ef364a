import type { PressableProps } from 'react-native'

/** Enter, or Delete where Enter already presses a button. */
export const longPressKeys = (onLongPress: () => void) =>
  ({
    onKeyDown: ({ currentTarget, key }: KeyboardEvent) => {
      const isButton = (currentTarget as Element).matches('button')
      if (key === (isButton ? 'Delete' : 'Enter')) onLongPress()
    },
  }) as PressableProps
