import { AppState } from 'react-native'
import { restart } from './restart'
import { isTimezoneOutdated, noteEngineTimezone } from './timezone'

/**
 * Reloads the application when the member comes back to it in another time zone, since a phone's
 * JavaScript engine keeps the time zone in which it has started.
 */
export const followTimezone = (): void => {
  noteEngineTimezone()
  // The system may have started the application for background work, long before any screen.
  let wasAway = AppState.currentState !== 'active'
  AppState.addEventListener('change', state => {
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    wasAway = false
    if (isTimezoneOutdated()) void restart({ isFresh: true })
  })
}
