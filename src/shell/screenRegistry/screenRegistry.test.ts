import { ScreenRegistry } from '.'
import { laterScreens } from './laterScreens'
import { isScreenRecord, loadComponent } from './screen'

test('every entry leads to a route or a screen, in a fixed order', () => {
  const entries = Object.entries(ScreenRegistry)
  expect(entries.findIndex(([, entry]) => typeof entry !== 'string')).toBe(13)

  const firstWith = (route: string) =>
    entries.find(([, entry]) => entry === route || (isScreenRecord(entry) && entry.name === route))
  expect(firstWith('app')?.[0]).toBe('APP_NAVIGATOR')
  expect(firstWith('loginSignupScreen')?.[0]).toBe('LoginScreen')
  expect(firstWith('onBoardingTeamStack')?.[0]).toBe('ONBOARDING_TEAM')
})

test("each later module exports the screen of its entry's route", () => {
  for (const [key, load] of Object.entries(laterScreens)) {
    const { name } = ScreenRegistry[key as keyof typeof laterScreens]
    expect(() => loadComponent(name, load)).not.toThrow()
  }
})
