import { fireEvent, screen } from '@testing-library/react-native'
import { FlatList } from 'react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { CountryFlag } from './CountryFlag'
import { RankingList } from './RankingList'

const Row = () => null

test('scrolling down asks for more once for each list of rows', () => {
  const onloadMore = jest.fn()
  const list = () => (
    <RankingList
      items={Array(30).fill({})}
      onloadMore={onloadMore}
      rowComponent={Row}
      rowComponentHeight={50}
    />
  )
  const callsAt = (bottom: number) => {
    screen.UNSAFE_getByType(FlatList).props.onScroll({
      nativeEvent: { contentOffset: { y: bottom - 500 }, layoutMeasurement: { height: 500 } },
    })
    return onloadMore.mock.calls.length
  }
  const { redraw } = renderScreen(list())
  expect([1024, 1025, 1400].map(callsAt)).toEqual([0, 1, 1])
  redraw(list())
  expect([1300, 1350].map(callsAt)).toEqual([1, 2])
})

test('the winner sits in the middle, and a seat tells whose it is', () => {
  const onPress = jest.fn()
  const podiumItems = ['A', 'B', 'C', 'D'].map(_id => ({ _id, title: `Runner ${_id}` }))
  renderScreen(<RankingList onPress={onPress} podiumItems={podiumItems} rowComponent={Row} />)
  screen.getAllByText(/Runner/).forEach(seat => fireEvent.press(seat))
  expect(onPress.mock.calls).toEqual([['B'], ['A'], ['C']])
})

test('a country that is no text has the neutral flag', () => {
  renderScreen(<CountryFlag country={{ code: 'FR' } as never} />)
  expect(screen.getByTestId('flag-Default')).toBeTruthy()
})
