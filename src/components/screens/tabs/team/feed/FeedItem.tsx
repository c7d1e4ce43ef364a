import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

interface FeedItemProps {
  header: ReactNode
  content: ReactNode
  footer?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The frame of a post or a comment. */
export const FeedItem = ({ content, footer, header, style }: FeedItemProps) => (
  <View role="article" style={[styles.item, style]}>
    {header}
    {content}
    {footer}
  </View>
)

const styles = StyleSheet.create({ item: { gap: 10 } })
