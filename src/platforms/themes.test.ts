import { darkColors, getTheme, registerTheme } from '@/theme'
import { editions as artwork } from '../../scripts/artwork/editions'
import { editionKeys, getEditionRecord, toEditionKey } from '.'

// Draws the pictures in a browser.
jest.mock('../../scripts/artwork/output', () => ({}))

const register = (key: string, isDark: boolean) => {
  registerTheme(getEditionRecord(key, 'Theme')!, isDark)
  return getTheme()
}

test('a theme is the same whatever was registered before', () => {
  const registrations = editionKeys.flatMap(key => [
    { key, isDark: false },
    { key, isDark: true },
  ])
  const first = registrations.map(({ key, isDark }) => register(key, isDark))
  const again = [...registrations].reverse().map(({ key, isDark }) => register(key, isDark))
  expect(again.reverse()).toEqual(first)
  expect(new Set(first.map(({ colors }) => colors.primary)).size).toBeGreaterThanOrEqual(13)
})

test.each([
  ['fennrow', false, 'colors.primary', '#FF5630'],
  ['marvo', true, 'colors.primary', '#9783FB'],
  ['corvid', false, 'fontBody1.color', '#27377C'],
  ['corvid', true, 'fontBody1.color', '#F3F5F6'],
  ['ostrel', true, 'colors.grey80', darkColors.grey80],
  ['brask', false, 'fontBlack', { fontFamily: 'NeuzeitGro-Reg', fontWeight: '900' }],
  ['yelk', false, 'fontTitle5', expect.objectContaining({ fontFamily: 'System', fontSize: 16 })],
  ['lottel', false, 'textButton', expect.objectContaining({ letterSpacing: 1, fontSize: 12 })],
  ['jundle', true, 'onboarding.changeUserSettingsForm.titleFont.color', '#FFFFFF'],
  ['ostrel', true, 'selectGroupScreen.backgroundColor', '#FFFFFF'],
])('%s, dark: %s, has %s', (key, isDark, path, value) => {
  const found = path
    .split('.')
    .reduce<unknown>((held, name) => (held as Record<string, unknown>)[name], register(key, isDark))
  expect(found).toEqual(value)
})

test('the theme, the build values and the pictures of an edition have the same main colour', () => {
  const primary = Object.fromEntries(
    editionKeys.map(key => [key, register(key, false).colors.primary]),
  )
  for (const [key, color] of Object.entries(primary)) {
    const { BRAND_COLOR } = require(`../../build-values/editions/${key}.json`)
    const pictures = artwork[key]?.colors.primary
    expect({ key, BRAND_COLOR, pictures }).toEqual({ key, BRAND_COLOR: color, pictures: color })
  }
})

test.each([
  ['north-shore-run', 'northShoreRun'],
  ['a-1-B--c-', 'a-1-B-C-'],
])('%s is the edition %s', (platform, key) => {
  expect(toEditionKey(platform)).toBe(key)
})
