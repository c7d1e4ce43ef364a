import type { View } from 'react-native'

/** Reports presses outside a view until the returned function is called. Phones report none. */
export const watchOutsidePress = (_getView: () => View | null, _onPress: () => void) => () => {}
