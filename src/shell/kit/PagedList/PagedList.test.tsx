import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { PagedList } from './PagedList'

type Props = Partial<ComponentProps<typeof PagedList<string>>>

const show = (first: Props) => {
  const asked: string[] = []
  const list = (props: Props) => (
    <PagedList
      data={['a', 'b']}
      empty={<Text>nothing</Text>}
      hasMore
      onLoadMore={() => void asked.push('more')}
      onRefresh={() => asked.push('first')}
      renderItem={({ item }) => <Text>{item}</Text>}
      testID="list"
      {...props}
    />
  )
  const { redraw } = renderScreen(list(first))
  return { asked, change: (props: Props) => redraw(list(props)) }
}
const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached')
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 2000 },
      layoutMeasurement: { width: 390, height: 500 },
    },
  })
const retry = () => fireEvent.press(screen.getByText('global.button.retry'))

test('only a list that has loaded says that it is empty', () => {
  const { asked, change } = show({ data: null })
  reachEnd()
  expect(screen.getByLabelText('global.loading')).toBeTruthy()
  change({ data: [], hasFailed: true })
  expect(screen.queryByText('nothing')).toBeNull()
  retry()
  change({ data: [], hasMore: false })
  expect(screen.getByText('nothing')).toBeTruthy()
  expect(asked).toEqual(['first'])
})

test('an end that is reached during a refresh waits for it', () => {
  const { asked, change } = show({ isLoading: true })
  reachEnd()
  expect(asked).toEqual([])
  change({})
  reachEnd()
  expect(asked).toEqual(['more'])
})

test('rows that come into an empty list and are too few to scroll ask for the next page', async () => {
  const { asked, change } = show({ data: null })
  const list = screen.getByTestId('list')
  fireEvent(list, 'layout', { nativeEvent: { layout: { width: 390, height: 500 } } })
  fireEvent(list, 'contentSizeChange', 390, 500)
  change({})
  const layOut = async (row: string, y: number) =>
    fireEvent(await screen.findByText(row), 'layout', {
      nativeEvent: { layout: { x: 0, y, width: 390, height: 50 } },
    })
  await layOut('a', 0)
  await layOut('b', 50)
  await waitFor(() => expect(asked).toEqual(['more']))
})

test('a failed page is asked for once more by each new scroll or retry, and by nothing else', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_000_000)
  const { asked, change } = show({})
  const fail = () => {
    change({ isLoadingMore: true })
    change({ hasFailed: true })
  }
  scrollTo(1300)
  reachEnd()
  fail()
  reachEnd()
  scrollTo(1400)
  expect(asked).toHaveLength(1)

  scrollTo(200)
  scrollTo(1400)
  fail()
  scrollTo(1450)
  expect(asked).toHaveLength(2)
  retry()
  expect(asked).toEqual(['more', 'more', 'more'])
  expect(screen.getByText('b')).toBeTruthy()
  jest.restoreAllMocks()
})
