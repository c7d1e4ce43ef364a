import { act, fireEvent, screen } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import type { Challenge, UserChallenge } from '@/engine/utils/records'
import { renderScreen } from '@/start/testing/renderScreen'
import { startStore } from '@/start/testing/sampleClub'
import { CarouselItem } from '../lists/CarouselItem'
import { ChallengeCarousel } from '../lists/ChallengeCarousel'
import { LargeChallengeCard } from './LargeChallengeCard'
import { RegisteredChallengeCartridge } from './RegisteredChallengeCartridge'

const stopTheClock = () =>
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
afterEach(() => jest.useRealTimers())

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString()
const hours = (start: number, end: number) => ({
  timeframe: { start: inHours(start), end: inHours(end) },
})

const sample = (own: Partial<UserChallenge> = {}, fields?: Partial<Challenge>): Challenge => ({
  _id: 'd1',
  conditions: { unit: 'distance', minDistance: 40_000 },
  display: { title: 'Spring', badge: 'badge.png' },
  userChallenge: { _id: 'own', completionCounter: 0, progression: 59.6, ...own },
  ...hours(-24, 20.5),
  ...fields,
})
const done: Partial<UserChallenge> = {
  status: 'SUCCESS',
  completionCounter: 3,
  calculationState: { isFinished: true },
}
const draw = { tags: ['instantWin'], registration: { user: true, canBeRestarted: true } }
const collected = (unit: 'distance' | 'duration', total?: number): Partial<Challenge> => ({
  conditions: { unit, noObjective: true },
  groupChallenge: {
    _id: 'all',
    calculationState: { successActivities: total ? [{ [unit]: total }] : [] },
  },
})

const texts = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => props.children)
    .join(' | ')
const bar = () =>
  screen.root.findAll(({ props }) => props.role === 'progressbar')[0]?.props['aria-valuenow']

test.each<[string, Challenge, string, number?]>([
  ['running', sample(), '60% | 40 km | 20 hours left', 60],
  ['finished', sample(done), 'Completed | 40 km | 20 hours left', 100],
  ['missed', sample({}, hours(-48, -24)), '60% | 40 km | Over', 60],
  [
    'completed once, then missed',
    sample({ completionCounter: 1 }, hours(-48, -24)),
    '60% | 40 km | Over',
    100,
  ],
  [
    'repeated',
    sample({ calculationState: { repeat: 3 } }, { conditions: { minPoints: 5, repeat: 10 } }),
    '3/10 | 10 x 5 points | 20 hours left',
    60,
  ],
  ['in half an hour', sample({}, hours(0.5, 9)), '40 km | Starts in 0 hours'],
  ['in three and a half days', sample({}, hours(84, 99)), '40 km | Starts in 3 days'],
  ['a race that was run', sample(done, { challengeType: 'race' }), '40 km | Finisher'],
  ['a draw', sample(done, draw), 'Completed x3 | 40 km | 20 hours left', 100],
  [
    'a draw that was won',
    sample(done, { ...draw, hasWon: true }),
    'Won | 40 km | 20 hours left',
    100,
  ],
  ['open-ended', sample({}, collected('distance', 1_234_990)), '1,234 km | 20 hours left'],
  [
    'open-ended, without an activity',
    sample({}, collected('duration')),
    '0\u00a0d 0\u00a0h 0\u00a0min 0\u00a0s | 20 hours left',
  ],
  [
    'without dates and conditions',
    sample({}, { timeframe: undefined, conditions: undefined }),
    '60%',
    60,
  ],
])('the cartridge of a challenge: %s', async (_, challenge, expected, filled = undefined) => {
  renderScreen(<RegisteredChallengeCartridge challenge={challenge} />, {
    store: await startStore(),
  })
  expect(texts()).toBe(`Spring | ${expected}`)
  expect(bar()).toBe(filled)
})

test('a large card counts down while it is in view, and opens its page with a preview', async () => {
  const store = await startStore()
  stopTheClock()
  const { navigation } = renderScreen(<LargeChallengeCard challenge={sample({}, hours(-1, 1))} />, {
    store,
  })
  const left = () => screen.getByText(/ min /, { includeHiddenElements: true })
  const { props } = screen.getByText('Spring')
  act(() => jest.advanceTimersByTime(2000))
  expect(left()).toHaveTextContent('0 d 0 h 59 min 58 s')
  // Only the countdown has rendered again, so the title still has the same props object.
  expect(screen.getByText('Spring').props).toBe(props)

  fireEvent.press(screen.getByText('Spring'))
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ScreenNames.CHALLENGE_DETAILS,
    params: {
      id: 'd1',
      showTabBar: false,
      challengePreview: { title: 'Spring', badge: 'badge.png' },
    },
  })
  act(() => jest.advanceTimersByTime(5000))
  expect(left()).toHaveTextContent('0 d 0 h 59 min 58 s')
  act(() => navigation.goBack())
  expect(left()).toHaveTextContent('0 d 0 h 59 min 53 s')
})

test('a large card without an end tells no time', async () => {
  const challenge = sample({}, { timeframe: { start: inHours(-1) } })
  renderScreen(<LargeChallengeCard challenge={challenge} />, { store: await startStore() })
  expect(texts()).toMatch(/ Time left \| -$/)
})

test('the carousel moves on four seconds after the last scroll, and only while in view', async () => {
  const store = await startStore()
  stopTheClock()
  const slides = ['a', 'b', 'c'].map(key => (
    <CarouselItem challenge={{ _id: key, display: { title: key } }} key={key} />
  ))
  const { navigation } = renderScreen(<ChallengeCarousel items={slides} />, { store })
  // The challenges have no start date, so their slides have no date line.
  expect(texts()).toBe('a | b | c')
  fireEvent(screen.getByTestId('carousel'), 'layout', { nativeEvent: { layout: { width: 390 } } })
  const [scroller] = screen.root.findAll(({ props }) => props.pagingEnabled)
  const scrollTo = jest.spyOn(scroller!.instance, 'scrollTo')
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))
  const offsets = () => scrollTo.mock.calls.map(([move]) => (move as { x: number }).x)

  wait(4)
  expect(offsets()).toEqual([390])
  wait(3)
  fireEvent.scroll(scroller!, { nativeEvent: { contentOffset: { x: 779.6 } } })
  wait(3)
  expect(offsets()).toEqual([390])
  wait(1)
  expect(offsets()).toEqual([390, 0])

  act(() => navigation.navigate(ScreenNames.CHALLENGE_DETAILS))
  wait(9)
  expect(offsets()).toEqual([390, 0])
})
