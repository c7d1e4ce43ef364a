import { getTimezone } from './timezone'

/**
 * Browsers follow the time zone themselves. The first call of `getTimezone` is slow, and best made
 * while the start waits for the servers.
 */
export const followTimezone = (): void => void globalThis.requestIdleCallback?.(getTimezone)
