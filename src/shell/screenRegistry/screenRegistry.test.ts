import { ScreenRegistry } from '.'
import { isScreenRecord } from './screen'

test('every entry leads to a route or a screen, in a fixed order', () => {
  const entries = Object.entries(ScreenRegistry)
  expect(entries).toHaveLength(91)
  expect(entries.findIndex(([, entry]) => typeof entry !== 'string')).toBe(13)
  const screens = entries.slice(13).map(([, entry]) => entry)
  // Loads each of them: a screen that its module does not export throws.
  expect(screens.filter(entry => isScreenRecord(entry) && !entry.component)).toEqual([])

  const firstWith = (route: string) =>
    entries.find(([, entry]) => entry === route || (isScreenRecord(entry) && entry.name === route))
  expect(firstWith('app')?.[0]).toBe('APP_NAVIGATOR')
  expect(firstWith('loginSignupScreen')?.[0]).toBe('LoginScreen')
  expect(firstWith('onBoardingTeamStack')?.[0]).toBe('ONBOARDING_TEAM')
})
