import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Props of the element that a list takes as its `refreshControl`. */
export interface RefreshControlProps {
  refreshing: boolean
  onRefresh: () => void
  /** Names the browser's button. */
  label: string
  color?: string
  /** Behind the browser's button and Android's indicator. */
  ground?: string
  /** How far below the list's top a phone shows its indicator. */
  progressViewOffset?: number
  /** Lays the browser's button over the list. Without it the button has a row of its own above. */
  buttonPosition?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>
  /** Set by the list, as is `style`: some systems render the list inside this control. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}
