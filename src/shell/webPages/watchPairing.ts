import { handleConnectionToApp } from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'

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

/** Of several outcomes within a moment, the reports get the last. */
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
