import { handleConnectionToApp } from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'

/**
 * Returns the `onNavigationChange` handler of one pairing page. Only the first outcome counts,
 * since a page can report the same URL several times.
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

/** Tracks the outcome of a pairing, 800 milliseconds later. */
export const trackPairingOutcome = (entryPoint: string, provider: string, isPaired: boolean) =>
  MixpanelService.trackDebounce(
    mixpanelEvents.APPLICATION_CONNECTION_FINISHED,
    {
      [mixpanelParams.ENTRY_POINT]: entryPoint,
      [mixpanelParams.ACTION]: isPaired ? mixpanelValues.SUCCESS : mixpanelValues.FAIL,
      [mixpanelParams.PROVIDER]: provider,
    },
    800,
  )
