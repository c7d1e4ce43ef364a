import type { PressableProps } from 'react-native'

/** For what a long press does. Phones offer it to screen readers as an accessibility action. */
export const longPressKeys = (_onLongPress: () => void): PressableProps => ({})
