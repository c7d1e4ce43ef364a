import { useRef } from 'react'
import type { ScrollView } from 'react-native'

/**
 * Scrolls a horizontal pager to its pages. The props in `pager` keep the active page in place when
 * a foldable phone changes the width of the pages: the pager would otherwise stop between two.
 */
export const usePager = (activePage: number, width: number) => {
  const ref = useRef<ScrollView>(null)
  const showPage = (page: number, animated = false) =>
    ref.current?.scrollTo({ x: page * width, animated })
  return { pager: { onContentSizeChange: () => showPage(activePage), ref }, showPage }
}
