import { dayjs } from '@/config/dates'
import { translateInto } from '../testTranslate'
import { Activity, Cycling, Running, Swimming, Walking, Workout, type ActivityEntry } from '.'

const vandrel = { name: 'vandrel', label: 'Vandrel' }
const stravoo = { name: 'Stravoo', label: 'Stravoo tracker' }

const read = (
  language: string,
  formatedPayload: ActivityEntry['formatedPayload'],
  date: string | undefined = '2026-03-05T12:30:00',
) => {
  dayjs.locale(language)
  const entry = { date, resourceId: 'a1', formatedPayload }
  return new Activity(formatedPayload.type, entry, translateInto(language))
}

afterAll(() => dayjs.locale('en'))

test.each([
  ['Cycling', Cycling],
  ['Running', Running],
  ['Swimming', Swimming],
  ['Walking', Walking],
  ['Workout', Workout],
  ['Hiking', Workout],
  ['walking', Workout],
  [undefined, Workout],
])('shows %s as its class', (type, Model) => {
  expect(read('en', { type })).toBeInstanceOf(Model)
})

test('names, dates and refuses a run in the member’s language', () => {
  const run = {
    type: 'Running',
    distance: 12345,
    duration: '1h02',
    points: 30,
    app: stravoo,
    issues: ['CONFLICT', 'UNSUPPORTED_ACTIVITY_TYPE'],
  }
  const english = read('en', run)
  expect(english.activityName).toBe('Running')
  expect(english.date).toBe('March 5, 2026 12:30 PM')
  expect(english.appProviderName).toBe('Stravoo tracker')
  expect(english.appIcon).toMatch(/^http.*\/images\/applications\/small\/Stravoo\.png$/)
  expect(english.issues).toEqual([
    'Another activity took place at the same time.',
    'This activity could not be counted.',
  ])
  expect(english.activityDetails).toEqual([
    { title: 'Distance', value: '12.3 km' },
    { title: 'Points', points: 30 },
    { title: 'Duration', value: '1h02' },
  ])
  const french = read('fr', run)
  expect([french.activityName, french.date]).toEqual(['Course', '5 mars 2026 12:30'])
  expect(read('fr', { type: 'Padel' }).activityName).toBe('Padel')
})

test.each([
  ['Running', 523, '523 m'],
  ['Running', 999.5, '999.5 m'],
  ['Cycling', 1000, '1.0 km'],
  ['Workout', 1250, '1.3 km'],
  ['Swimming', 1500, '1500 m'],
  ['Running', undefined, '0 m'],
])('%s over %p metres reads %s', (type, distance, text) => {
  expect(read('en', { type, distance }).distance).toBe(text)
})

test('tells the steps of a day by their day and count', () => {
  const day = read('en', { type: 'Walking', isDaily: true, steps: 8000, points: 8, app: vandrel })
  expect(day.date).toBe('Day of March 5, 2026')
  expect(day.appProviderName).toBe('Step counter')
  expect(day.activityDetails).toEqual([
    { title: 'Distance', value: '8000 steps' },
    { title: 'Points', points: 8 },
  ])
})

test('a workout shows its distance only when it has one', () => {
  const titles = (distance: number) =>
    read('en', { type: 'Treadmill', distance }).activityDetails.map(({ title }) => title)
  expect(titles(0)).toEqual(['Duration', 'Points'])
  expect(titles(2500)).toEqual(['Distance', 'Duration', 'Points'])
})

test.each([
  ['entered by hand', { isUserCreated: true, app: vandrel }, 'Entered by hand', false],
  ['imported', { app: { name: 'imports', label: 'Imports' } }, 'Entered by hand', true],
  ['by hand in another app', { isUserCreated: true, app: stravoo }, 'Stravoo tracker', true],
  ['without a source', {}, '', false],
])('names the source of a run %s', (_, payload, provider, hasIcon) => {
  const run = read('en', { type: 'Running', ...payload })
  expect(run.appProviderName).toBe(provider)
  expect(Boolean(run.appIcon)).toBe(hasIcon)
})

test.each([{ type: 'Running' }, { type: 'Walking', isDaily: true }])(
  'an activity without a date shows none: %j',
  payload => expect(read('en', payload, '').date).toBe(''),
)
