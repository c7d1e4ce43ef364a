import type { PressableProps } from 'react-native'

/** Keys that do what a long press does. On phones an accessibility action offers it. */
export const longPressKeys = (_onLongPress: () => void): PressableProps => ({})
