import { colors, darkColors, getTheme, registerTheme, textOn, type EditionTheme } from '.'

const edition: EditionTheme = ({ colors, fontColor }) => ({
  colors: { primary: '#FF5630', secondary: '#DB421F', grey60: '#123456' },
  fontBody1: { color: fontColor.primary, fontSize: 17 },
  fontCaption: { color: colors.grey80 },
  runningGradient: ['#000001', '#000002'],
  fontTitle2: null,
  title: { color: colors.primary },
})

test('a registration depends on the edition and the mode alone', () => {
  registerTheme(edition)
  const light = getTheme()
  registerTheme(edition, true)
  const dark = getTheme()
  registerTheme(edition)

  expect(getTheme()).toEqual(light)
  expect(light.fontCaption.color).toBe(colors.grey80)
  expect(dark.fontCaption.color).toBe(darkColors.grey80)
  expect(dark.fontBody1.color).toBe(dark.fontColor.primary)
  expect(dark.fontBody1.color).not.toBe(light.fontBody1.color)
  expect(dark.title).toEqual({ color: '#FF5630' })
})

test('the palette wins over the colours of an edition, save the primary one', () => {
  registerTheme(edition)
  expect(getTheme().colors).toMatchObject({ primary: '#FF5630', grey60: colors.grey60 })
  registerTheme(() => ({ colors: { primary: '#111111', darkPrimary: '#EEEEEE' } }), true)
  expect(getTheme().colors).toMatchObject({ primary: '#EEEEEE', white: darkColors.white })
})

test('records are laid over the base theme, lists replace it, and nothing of others stays', () => {
  registerTheme(edition)
  expect(getTheme()).toMatchObject({
    fontBody1: { fontFamily: 'System', fontSize: 17, lineHeight: 24 },
    runningGradient: ['#000001', '#000002'],
    fontTitle2: { fontSize: 22 },
  })
  registerTheme(() => undefined)
  expect(getTheme().title).toBeUndefined()
  expect(getTheme().fontBody1.fontSize).toBe(16)
})

test.each([
  ['light', false],
  ['dark', true],
])('texts stand out from their ground in %s mode', (_, isDark) => {
  registerTheme(edition, isDark)
  const { colors, fontColor } = getTheme()
  expect(textOn(colors.white, fontColor.primary)).toBe(fontColor.primary)
  expect(textOn(colors.grey20, fontColor.primary)).toBe(fontColor.primary)
  expect(textOn(colors.white, fontColor.secondary)).toBe(fontColor.secondary)
})
