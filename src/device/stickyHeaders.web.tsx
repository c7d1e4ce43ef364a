import { useRef, type ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent, type ViewStyle } from 'react-native'

interface CellProps {
  cellKey: string
  children: ReactNode
  onLayout?: (event: LayoutChangeEvent) => void
}

const Cell = ({ cellKey, children, onLayout }: CellProps) => {
  const Box = cellKey.endsWith(':header') ? StickyBox : View
  return <Box onLayout={onLayout}>{children}</Box>
}

/** Reports the position where the header belongs to the list, not the one where it has stuck. */
const StickyBox = ({ children, onLayout }: Omit<CellProps, 'cellKey'>) => {
  const place = useRef<HTMLDivElement>(null)
  const report = (event: LayoutChangeEvent) => {
    const layout = { ...event.nativeEvent.layout, y: place.current?.offsetTop ?? 0 }
    onLayout?.({ ...event, nativeEvent: { layout } })
  }
  return (
    <>
      <div ref={place} />
      <View onLayout={report} style={styles.sticky}>
        {children}
      </View>
    </>
  )
}

/**
 * The sticky headers of react-native-web all report the top of the list as their position. The list
 * then loses track of the visible rows: a long one stutters and goes blank.
 */
export const stickyHeaders = { CellRendererComponent: Cell, stickySectionHeadersEnabled: false }

const styles = StyleSheet.create({
  sticky: { position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle,
})
