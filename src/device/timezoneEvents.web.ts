import { getTimezone } from './timezone'

let firstLook: Promise<unknown> | undefined

/**
 * Browsers follow the time zone themselves. They are slow to tell it for the first time, which is
 * best done when the start has nothing else to do.
 */
export const followTimezone = (): void => {
  if (!globalThis.requestIdleCallback) return
  firstLook = new Promise(resolve => requestIdleCallback(resolve, { timeout: 2000 })).then(
    getTimezone,
  )
}

export const untilTimezoneIsAtHand = () => firstLook
