import type { ViewProps } from 'react-native'

/** Props for a view around or beside a text input: pressing it leaves the focus in the input. */
export const keepFocus: ViewProps = {}
