import { dayjs, relativeTimeOptions } from '@/config/dates'
import { dateUtils } from './dates'

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-07T10:00:00') }))
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  dayjs.locale('en')
})

test.each([
  ['2024-03-07T00:00:00', 'ds-feed.today'],
  ['2024-03-06T23:59:59', 'ds-feed.yesterday'],
  ['2024-03-08', 'Friday 8 March'],
  ['2024-03-05', 'Tuesday 5 March'],
  ['2023-03-06', 'Monday 6 March 2023'],
])('the header of %s is "%s"', (date, header) => {
  expect(dateUtils.getFeedDay(date, dayjs)).toBe(header)
})

test.each([
  ['2024-03-07T10:00:59', 'a few seconds'],
  ['2024-03-07T10:59:59', '59 minutes'],
  ['2024-03-08T09:59:59', '23 hours'],
  ['2024-03-09T09:00:00', 'a day'],
  ['2024-04-06T10:00:00', '30 days'],
  ['2025-03-06T10:00:00', '11 months'],
])('the time to %s is "%s"', (start, text) => {
  expect(dateUtils.roundFloorBetweenDates({ isOnFuture: true, start, dayjs })).toBe(text)
  expect(relativeTimeOptions.rounding).toBeUndefined()
})

test.each([
  ['pt-BR', 'pt'],
  ['en-US', 'en-gb'],
  ['lv', 'en-gb'],
  // The platform's language.
  [undefined, 'nl'],
])('%s sets the dates to "%s"', async (locale, set) => {
  const platform = { ...new Intl.DateTimeFormat().resolvedOptions(), locale: 'nl-BE' }
  jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue(platform)
  await dateUtils.setMomentLocale(dayjs, locale)
  expect(dayjs.locale()).toBe(set)
})

test('takes a date apart without reading it', () => {
  expect(dateUtils.getDetailsFromDate('2024-03-07T10:00:00Z')).toEqual({
    year: '2024',
    month: '03',
    day: '07',
  })
})

test('British dates can have a clock of twelve hours', () => {
  dateUtils.overrideMoment(dayjs)
  expect(dayjs('2024-03-07T15:04:00').locale('en-gb').format('LLL')).toBe('7 March 2024 03:04 PM')
})
