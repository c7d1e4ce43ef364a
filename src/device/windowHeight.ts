import { useWindowDimensions } from 'react-native'

/** The height of the window, whether or not a keyboard covers a part of it. */
export const useWindowHeight = (): number => useWindowDimensions().height
