import type { FeedItem } from '@/engine/utils/records'
import { formatDuration, getFeedByDates, getFeedWithHasBonus, type FeedSection } from './feed'

const gradients = { running: ['#111111', '#222222'], 'running-dark': ['#333333', '#444444'] }

const run = (date: string, duration?: number): FeedItem => ({
  date,
  type: 'activity',
  resourceId: date,
  payload: { type: 'Running', duration },
})
const bonus = (date: string): FeedItem => ({ date, type: 'bonus', payload: { points: 5 } })

const fold = (items: FeedItem[], sections: FeedSection[] = []) =>
  items.reduce(getFeedByDates(gradients), sections)

const firstPage = [
  run('2026-03-05T10:00:00', 3725),
  run('2026-03-05T08:00:00', 60),
  run('2026-03-04T23:00:00', 60),
]

test('a feed reads as one section a day, in the order of arrival', () => {
  const sections = fold(firstPage)
  expect(sections.map(({ date, data }) => [date, data.length])).toEqual([
    ['2026-03-05', 2],
    ['2026-03-04', 1],
  ])
  expect(sections[0]?.data[0]).toEqual({
    ...firstPage[0],
    formatedPayload: {
      type: 'Running',
      steps: 0,
      duration: '1h02',
      rawDuration: 3725,
      gradient: gradients.running,
      darkGradient: gradients['running-dark'],
    },
  })
})

test('a field that is null reads as absent', () => {
  const nulls = { type: null, isValid: null, points: null, steps: null, duration: null }
  const items = [
    { date: null, type: 'activity', payload: nulls },
    { type: 'bonus', payload: null },
  ]
  const [section, ...others] = fold(items as unknown as FeedItem[])
  expect(others).toEqual([])
  expect(section?.date).toBe('Invalid Date')
  expect(section?.data.map(({ payload }) => payload)).toEqual([{}, {}])
  expect(section?.data[0]?.formatedPayload).toEqual({ steps: 0 })
})

test('a further page continues its day in place and leaves the others as they are', () => {
  const before = Object.freeze(fold(firstPage)) as FeedSection[]
  before.forEach(({ data }) => Object.freeze(data))
  const after = fold([run('2026-03-04T07:00:00')], before)
  expect(after).toHaveLength(2)
  expect(after[0]).toBe(before[0])
  expect(after[1]?.data.map(({ resourceId }) => resourceId)).toEqual([
    '2026-03-04T23:00:00',
    '2026-03-04T07:00:00',
  ])
})

test('only what directly follows a bonus is marked, and no bonus is', () => {
  const day = '2026-03-05T10:00:00'
  const marked = getFeedWithHasBonus([run(day), bonus(day), bonus(day), run(day), run(day)])
  const marks = fold(marked)[0]?.data.map(({ formatedPayload }) => formatedPayload.hasBonus)
  expect(marks).toEqual([false, false, false, true, false])
})

test.each([
  [3725, '1h02'],
  [7200, '2h'],
  [125, '2 min'],
  [59, '0 min'],
  [100_000, '27h46'],
  [0, undefined],
  [undefined, undefined],
])('%p seconds read %p', (duration, text) => {
  expect(formatDuration({ duration })).toBe(text)
})
