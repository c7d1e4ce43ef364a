import { getTimezone } from './timezone'

/**
 * Browsers follow the time zone themselves. They are slow to tell it for the first time, which is
 * best done while the start waits for the servers.
 */
export const followTimezone = (): void => void globalThis.requestIdleCallback?.(getTimezone)
