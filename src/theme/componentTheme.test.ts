import { buildComponentTheme, darkColors, getTheme, registerTheme, toPoints } from '.'

test('the dark flag decides the colours, and the edition lays its own tokens over', () => {
  registerTheme(() => ({
    colors: { primary: '#111111', darkPrimary: '#EEEEEE' },
    badge: { height: 120 },
    tag: { height: 20, fontSize: 12 },
    feed: { rowTitle: { fontSize: 9 }, noActivity: { title: { marginTop: '4px' } } },
  }))
  const light = buildComponentTheme(getTheme(), false)
  const dark = buildComponentTheme(getTheme(), true)

  expect(light.colors.primary).toBe('#111111')
  expect(dark.colors).toMatchObject({ primary: '#EEEEEE', white: darkColors.white })
  expect(dark.input.textColor).toBe(darkColors.black)
  expect(light.badge).toEqual({ height: 120, width: 96 })
  expect(light.tag).toEqual({ fontFamily: 'System', fontWeight: 'bold', fontSize: 12, height: 20 })
  expect(light.feed).not.toHaveProperty('rowTitle')
  expect(light.feed.noActivity.title).toMatchObject({ fontSize: '18px', marginTop: '4px' })
  expect([0, 34].map(inset => light.tabBar(inset).height)).toEqual([64, 98])
})

test.each([
  [14, [14, 14, 14, 14]],
  ['14px', [14, 14, 14, 14]],
  ['8px 16px', [8, 16, 8, 16]],
  ['1px 2px 3px 4', [1, 2, 3, 4]],
  ['1 2 3', [1, 2, 3, 2]],
  ['', [0, 0, 0, 0]],
  [undefined, [0, 0, 0, 0]],
])('%p in points', (size, sides) => {
  expect(toPoints(size)).toEqual(sides)
})
