import { render, screen } from '@testing-library/react-native'
import { StyleSheet, View } from 'react-native'
import * as drawings from '@/design-system/vek-icons'
import { Thunder } from '@/icons'
import { getTheme, registerTheme } from '@/theme'
import {
  ActivityIcon,
  CoinsValue,
  getActivityDrawing,
  getContextIcon,
  getStyles,
  PointsIconGradient,
  PointsValue,
} from '.'

beforeEach(() => registerTheme(() => {}))

test.each([
  ['running', drawings.Running],
  ['crosscountryskiing', drawings.CrossCountrySkiing],
  ['wheelchair', drawings.Wheelchair],
  ['steps', drawings.Walking],
  ['padel', drawings.Tennis],
  ['Running', drawings.GenericActivity],
  ['constructor', drawings.GenericActivity],
  ['', drawings.GenericActivity],
])('the activity "%s" has its drawing', (type, drawing) => {
  expect(getActivityDrawing({ type })).toBe(drawing)
})

test('asks the edition for its own drawing, valid unless told otherwise', () => {
  const contextIcons = jest.fn(() => ({ running: <Thunder /> }))
  expect(getContextIcon({ contextIcons, type: 'running', color: 'red' })).toEqual(<Thunder />)
  expect(contextIcons).toHaveBeenCalledWith({ color: 'red', isValid: true })
  expect(getContextIcon({ contextIcons })).toBeUndefined()
  expect(getContextIcon({ type: 'running' })).toBeUndefined()
})

const gradients = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && Array.isArray(props.colors),
  )

test.each([
  [{ gradient: ['#111111', '#222222'] }, ['#111111', '#222222']],
  [{ gradient: ['#111111'] }, ['#111111', '#111111']],
  [{ gradient: [] }, ['#ff6A0d', '#ff6A0d']],
  [{}, ['#ff6A0d', '#ff6A0d']],
  [{ gradient: ['#111111'], isValid: false, color: 'red' }, ['#A3ADBA', '#A3ADBA']],
])('the circle of an activity with %j', (inputs, colors) => {
  registerTheme(() => ({ colors: { primary: '#ff6A0d' } }))
  render(<ActivityIcon type="running" withWrapper {...inputs} />)
  const { processColor } = jest.requireActual('react-native')
  expect(gradients()[0]?.props.colors).toEqual(colors.map(processColor))
})

const textOf = (element: React.ReactElement) => {
  render(element)
  return screen.getByText(/./).props.children
}

test.each([
  [12, true, '12', 2],
  [4, true, '4', 0],
  [12345, true, '12 345', 2469],
  [12, undefined, '-', 2],
  [12, false, '-', '-'],
  [undefined, true, '-', '-'],
])('%p points, valid %p, show as %p and %p coins', (points, isValid, pointsText, coins) => {
  const theme = getTheme()
  const inputs = { points, isValid, theme }
  expect(textOf(<PointsValue {...inputs} appLanguage="fr" pointsIcon={Thunder} />)).toBe(pointsText)
  expect(textOf(<CoinsValue {...inputs} styles={getStyles(theme)} />)).toBe(coins)
})

test('a bonus and its activity are joined, and the own drawing of an edition has a square box', () => {
  const styles = getStyles(getTheme())
  render(<PointsIconGradient styles={styles} hasBonus isBonus isContextIcon />)
  const [gradient] = gradients()
  expect(StyleSheet.flatten(gradient?.props.style).borderRadius).toBe(0)
  const bars = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => [styles.bonusLineTop, styles.bonusLineBottom].includes(props.style))
  expect(bars).toHaveLength(2)
})

test('the texts of a card tell what is valid, in the weight that the edition wants', () => {
  const plain = getStyles(getTheme())
  expect(plain.activityTitle(true).color).toBe('#1F2020')
  expect(plain.activitySubtitle(true).fontWeight).toBe('bold')
  expect(plain.activitySubtitle(false)).toMatchObject({ color: '#A3ADBA', fontWeight: 'normal' })

  const edition = (feed: object) => {
    registerTheme(() => ({ feed }))
    return getStyles(getTheme()).activitySubtitle(true).fontWeight
  }
  expect(edition({ activityTitle: { fontWeight: '600' } })).toBe('600')
  expect(
    edition({ activityTitle: { fontWeight: '600' }, activitySubtitle: { fontWeight: '300' } }),
  ).toBe('300')
})
