import type { View } from 'react-native'

/** Tells of presses beside a view until the result is called. A phone has no such event. */
export const watchOutsidePress = (_getView: () => View | null, _onPress: () => void) => () => {}
