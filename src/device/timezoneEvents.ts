import { AppState } from 'react-native'
import { restart } from './restart'
import { getTimezone } from './timezone'

/**
 * Loads the application anew when the member comes back to it in another time zone: a phone's script
 * engine goes on telling the hours and days of the one in which it has started.
 */
export const followTimezone = (): void => {
  const startedIn = getTimezone()
  let wasAway = false
  AppState.addEventListener('change', state => {
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    wasAway = false
    if (getTimezone() !== startedIn) void restart({ isFresh: true })
  })
}
