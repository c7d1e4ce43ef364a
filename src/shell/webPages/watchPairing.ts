import { handleConnectionToApp } from '@/state'

/**
 * Gives the `onNavigationChange` of one pairing page. Only the first address with a marker counts:
 * a page tells one address several times.
 */
export const watchPairing = (onOutcome: (isPaired: boolean) => unknown) => {
  let isOver = false
  const end = (isPaired: boolean) => {
    if (isOver) return
    isOver = true
    onOutcome(isPaired)
  }
  return (page: { url: string }) => {
    handleConnectionToApp(page).then(end, () => end(false))
  }
}
