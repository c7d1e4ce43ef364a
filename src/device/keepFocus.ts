import type { ViewProps } from 'react-native'

/** For what belongs to a field but is no part of it, so that pressing it leaves the focus there. */
export const keepFocus: ViewProps = {}
