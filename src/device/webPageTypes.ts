import type { Ref } from 'react'

/** What a page posts when it changes its URL without a load. */
export const URL_CHANGED = 'navigationUrlChanged'

export interface WebPageHandle {
  /** Nothing happens on the first page. */
  goBack: () => void
}

export interface WebPageProps {
  address: string
  onNavigationChange: (state: { url: string }) => void
  /** The page has changed its URL by itself: there is something to go back to. */
  onHistoryChange: () => void
  ref?: Ref<WebPageHandle>
  /** for screen readers */
  title?: string
  /** The user agent that the page's server sees. When empty, the web view sends its own. */
  userAgent?: string
}
