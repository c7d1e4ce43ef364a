import { render, type RenderResult } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { baseTheme, registerTheme, ThemeContext } from '@/theme'
import * as icons from '.'

type Inputs = Record<string, unknown>

const mockDrawn = jest.fn()
jest.mock('react-native-svg', () => {
  const actual = jest.requireActual('react-native-svg')
  const Svg = (props: object) => {
    mockDrawn()
    return <actual.Svg {...props} />
  }
  return { ...actual, Svg }
})

const all = Object.entries(icons) as unknown as [keyof typeof icons, ComponentType<Inputs>][]

test('the index offers the names that callers know, and nothing else', () => {
  expect(Object.keys(icons).sort().join(' ')).toBe(
    'Add Alert Arrow BonusStar Bronze Calendar Challenges CheckSuccess Circle CircleIcon Close ' +
      'CloseRound Contact Cycling Dashboard Distance EditCircle Explorer Flag Friends Gift Globe ' +
      'Gold HandShake Heart Help HelpIcon IconError Laurel LeftArrow Location Logout LongArrow ' +
      'Mail MobileApps More Playstore Position PrivacyIcon Profile QuestionMark Rankings Rewards ' +
      'Running Settings Share Silver Skiing Star Success Swimming Sync TC Team ThreeDotsOption ' +
      'Thunder Tick Times VandrelLogo Walking Warning WarningRoundIcon Workout',
  )
})

test.each(all)('%s is drawn once while its parent draws a hundred times', (_, Icon) => {
  mockDrawn.mockClear()
  const Parent = ({ color }: { color: string }) => <Icon color={color} size={20} />
  const screen = render(<Parent color="#123456" />)
  for (let time = 1; time < 100; time++) screen.rerender(<Parent color="#123456" />)
  expect(mockDrawn).toHaveBeenCalledTimes(1)
})

const boxOf = (screen: RenderResult) => {
  const tree = screen.toJSON()
  if (!tree || Array.isArray(tree)) throw new Error('An icon is one box')
  return StyleSheet.flatten(tree.props.style) as ViewStyle
}

const draw = (name: keyof typeof icons, inputs: Inputs = {}) => {
  const Icon = icons[name] as ComponentType<Inputs>
  return render(<Icon {...inputs} />)
}

test.each([
  ['Heart', {}, 24, 22],
  ['Flag', {}, 22, 18],
  ['Swimming', {}, 22.5, 19.5],
  ['Cycling', { scale: 1.5 }, 27, 22.5],
  ['BonusStar', { scale: 2 }, 32, 32],
  ['MobileApps', { scale: 0.5, width: 100 }, 11, 16],
  ['TC', { scale: 3, width: 100 }, 17, 22],
  ['CheckSuccess', { width: 14, height: 16 }, 14, 16],
  ['HelpIcon', {}, 16, 16],
  ['WarningRoundIcon', { size: 22 }, 22, 22],
  ['CircleIcon', {}, 37, 37],
  ['EditCircle', { size: 30 }, 30, 30],
  // Only undefined is replaced by the default value, null is not.
  ['Heart', { width: undefined, scale: undefined }, 24, 22],
  ['Heart', { width: null }, 0, 22],
  ['HelpIcon', { size: null }, 0, 0],
] as const)('%s with %j', (name, inputs, width, height) => {
  expect(boxOf(draw(name, inputs))).toMatchObject({ width, height })
})

test('a turn of its own replaces that of the caller', () => {
  const style = { marginTop: 3, transform: [{ rotate: '45deg' }] }
  const turnOf = (name: 'Position' | 'LongArrow', inputs: Inputs) =>
    boxOf(draw(name, { style, ...inputs })).transform

  expect(turnOf('Position', { direction: 'up' })).toEqual([{ rotate: '0deg' }])
  expect(turnOf('Position', { direction: '' })).toEqual([{ rotate: '180deg' }])
  expect(turnOf('LongArrow', {})).toEqual(style.transform)
  expect(turnOf('LongArrow', { rotate: 'left' })).toEqual([{ rotate: '-90deg' }])
  expect(turnOf('LongArrow', { rotate: 'up' })).toEqual([{ rotate: '0deg' }])
  expect(boxOf(draw('Position', { style })).marginTop).toBe(3)
})

test('only medals and the profile follow a new theme, also when mounted', () => {
  const setColorScheme = () => {}
  const Mounted = ({ isDark }: { isDark: boolean }) => {
    registerTheme(() => ({ colors: { primary: isDark ? '#111111' : '#222222' } }), isDark)
    return <ThemeContext.Provider value={{ isDark, setColorScheme }}>{icon}</ThemeContext.Provider>
  }
  const recoloured = all.filter(([, Icon]) => {
    icon = <Icon size={20} />
    const screen = render(<Mounted isDark={false} />)
    const light = JSON.stringify(screen.toJSON())
    screen.rerender(<Mounted isDark />)
    return JSON.stringify(screen.toJSON()) !== light
  })
  expect(recoloured.map(([name]) => name)).toEqual(['Bronze', 'Gold', 'Profile', 'Silver'])
})
let icon = <></>

test('a wrong input is warned of once for each icon and input', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})
  draw('Star', { width: '20', color: baseTheme.colors.grey60 })
  draw('Star', { width: '30' })
  draw('Star', { scale: null })
  draw('Heart', { width: '20' })
  expect(warn.mock.calls).toEqual([
    ['Star: "width" should be a number, not string'],
    ['Star: "scale" should be a number, not null'],
  ])
  warn.mockRestore()
})
