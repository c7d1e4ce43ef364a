import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { ChallengeListCard } from './ChallengeListCard'
import { getGradientStops, splitStops } from './gradientStops'

const black = ['rgba(0, 0, 0, 0) 0%', 'rgba(0, 0, 0, 0.7) 40%', 'rgba(0, 0, 0, 1) 100%']

test.each([
  ['#1278a7', ['rgba(18,120,167,0) 0%', 'rgba(18,120,167,0.7) 40%', 'rgba(18,120,167,1) 100%']],
  ['#fff', black],
  ['black', black],
])('the gradient on %s', (color, stops) => {
  expect(getGradientStops(color)).toEqual(stops)
})

test('a gradient view gets colours and places apart', () => {
  expect(splitStops(black)).toEqual({
    colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 1)'],
    locations: [0, 0.4, 1],
  })
})

const card = {
  title: 'Spring challenge',
  subtitle: 'Every step counts',
  infos: [{ title: 'Objective', value: '120 km' }],
}

test.each([
  [22, false, 1, true],
  [44, false, 1, false],
  [44, true, 1, true],
  // The same numbers of lines, with another system font size.
  [44, false, 2, true],
  [38, false, 0.85, false],
])(
  'a title %p high, of several lines allowed: %p, in a font %p times the size, leaves the subtitle: %p',
  (height, multilineTitle, fontScale, isShown) => {
    const window = Dimensions.get('window')
    Dimensions.set({ window: { ...window, fontScale } })
    render(<ChallengeListCard {...card} multilineTitle={multilineTitle} />)
    fireEvent(screen.getByText(card.title), 'layout', { nativeEvent: { layout: { height } } })
    expect(Boolean(screen.queryByText(card.subtitle))).toBe(isShown)
  },
)

test.each([
  ['#E3582B', '#FFFFFF'],
  ['#FFF3C4', '#1F2020'],
])('the text of a tag in %s is %s', (bgColor, color) => {
  render(<ChallengeListCard {...card} tag={{ bgColor, text: 'Partner' }} />)
  expect(screen.getByText('Partner')).toHaveStyle({ color })
})

test('a press hands over the address of the card, which is a link only with one', async () => {
  const onPress = jest.fn()
  render(<ChallengeListCard {...card} onPress={onPress} href="/challenges/1" />)
  await userEvent.press(screen.getByRole('link'))
  expect(onPress).toHaveBeenCalledWith('/challenges/1')

  render(<ChallengeListCard {...card} tag={{ bgColor: 'red' }} />)
  expect(screen.queryByRole('link')).toBeNull()
  expect(screen.queryByRole('button')).toBeNull()
})
