import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Of the element that a list takes as its `refreshControl`. */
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
  /** These two come from the list, which on some systems moves inside its control. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}
