import { dayjs } from '@/config/dates'
import { getPickerConfigFromActivityType, getPickerDates, getPickerRange } from './pickers'

const km = (min: number, max: number, step: number) =>
  getPickerRange({ min, max, step, unit: 'km' }).map(({ label }) => label)

test.each([
  [km(10, 50, 10), ['10 km', '20 km', '30 km', '40 km', '50 km']],
  [km(0.2, 1, 0.2), ['0.2 km', '0.4 km', '0.6 km', '0.8 km', '1 km']],
  [km(1, 2, 0.3), ['1 km', '1.3 km', '1.6 km', '1.9 km']],
  [km(0.07, 0.57, 0.25), ['0.07 km', '0.32 km', '0.57 km']],
  [km(5, 5, 0), ['5 km']],
  [km(1, 5, 0), []],
  [km(1, 5, -1), []],
  [km(5, 1, 1), []],
])('a range ends, with clean labels (%#)', (labels, expected) => {
  expect(labels).toEqual(expected)
})

const cycling = {
  withDistance: true,
  withClimb: true,
  withDuration: false,
  distanceRange: { min: 5, max: 10, step: 5, unit: 'km' },
  climbRange: { min: 100, max: 200, step: 100, unit: 'm' },
  durationRange: { min: 1, max: 2, step: 1, unit: 'min' },
}

test.each([
  ['metric', '5 km', '100 m'],
  ['imperial', '5 mi', '100 ft'],
])('a %s member picks distance and climb in own units', (system, distance, climb) => {
  const pickers = getPickerConfigFromActivityType({ cycling }, 'Cycling', system)
  expect(pickers.map(({ id, value, data }) => [id, value, data[0]?.label])).toEqual([
    ['distance', 5, distance],
    ['climb', 100, climb],
  ])
})

test('a sport without settings asks for one to 120 minutes', () => {
  const [picker, ...others] = getPickerConfigFromActivityType({ cycling }, 'Running')
  expect(others).toEqual([])
  expect(picker).toMatchObject({ title: 'vek-ui.picker.duration', id: 'duration', value: 1 })
  expect(picker?.data).toHaveLength(120)
  expect(picker?.data.at(-1)?.label).toBe('120 min')
})

test('offers the days since the member joined, today first', () => {
  const now = dayjs()
  const startDate = now.subtract(30, 'day')
  const createdAt = now.subtract(2, 'day').startOf('day')
  const days = getPickerDates({ startDate, type: 'LL', createdAt })
  expect(days.map(({ label }) => label)).toEqual([
    'feeds.today',
    'feeds.yesterday',
    createdAt.format('LL'),
  ])
  expect(days[0]?.value).toBe(now.format('DD-MM-YYYY'))
  expect(getPickerDates({ startDate, type: 'LL' })).toHaveLength(31)
})
