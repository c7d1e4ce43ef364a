import type { Ref } from 'react'

export interface WebPageHandle {
  /** Nothing happens on the first page. */
  goBack: () => void
}

export interface WebPageProps {
  address: string
  onNavigationChange: (state: { url: string }) => void
  /** The page has changed its address by itself: there is something to go back to. */
  onHistoryChange: () => void
  ref?: Ref<WebPageHandle>
  /** for screen readers */
  title?: string
  /** How the page's server knows the device. Empty: as any browser of it. */
  userAgent?: string
}
