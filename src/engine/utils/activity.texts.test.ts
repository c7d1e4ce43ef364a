import { getActivityDescription, getActivityDetails } from './activity'
import type { ActivityRecord } from './records'
import { translateInto } from './testTranslate'

const english = { t: translateInto('en'), locale: 'en', measurementSystem: 'metric' }
const french = { t: translateInto('fr'), locale: 'fr', measurementSystem: 'metric' }
const imperial = { ...english, measurementSystem: 'imperial' }

const points = 40

const run = { type: 'Running', distance: 8200, duration: 2700, climb: 120, points }
const swim = { type: 'Swimming', distance: 1500, duration: 3725, points }
const swimByHand = { type: 'Swimming', duration: 1800, isUserCreated: true, points }
const runByHand = { type: 'Running', distance: 0, duration: 1800, isUserCreated: true, points }
const stepsOfDay = { type: 'Walking', isDaily: true, steps: 12345, distance: 9000, points }
const walk = { type: 'Walking', steps: 700, distance: 500, duration: 600, points }
const treadmill = { type: 'Treadmill', distance: 2000, duration: 59, points }
const spinning = { type: 'IndoorCycling', distance: 0, duration: 90000, points }
const handbike = { type: 'Handbike', duration: 60, climb: 30, points }
const wheelchairRun = { type: 'RunWheelchair', duration: 60, points }
const wheelchair = { type: 'Wheelchair', steps: 4200, duration: 3600, points }
const yoga = { type: 'Yoga', distance: 10, duration: 3600, points }
const unknownCase = { type: 'running', distance: 8200, duration: 2700, points }

test.each<[ActivityRecord, string, string, string]>([
  [run, '8.2 km - 45:00', '8,2 km - 45:00', '5.1 mi - 45:00'],
  [swim, '1,500 m - 1:02:05', '1 500 m - 1:02:05', '4,921.26 ft - 1:02:05'],
  [swimByHand, '30:00', '30:00', '30:00'],
  [runByHand, '30:00', '30:00', '30:00'],
  [stepsOfDay, '12,345 steps', '12 345 pas', '12,345 steps'],
  [walk, '0.5 km - 10:00', '0,5 km - 10:00', '0.31 mi - 10:00'],
  [treadmill, '2 km - 00:59', '2 km - 00:59', '1.24 mi - 00:59'],
  [spinning, '25:00:00', '25:00:00', '25:00:00'],
  [handbike, '01:00', '01:00', '01:00'],
  [wheelchairRun, '0 km - 01:00', '0 km - 01:00', '0 mi - 01:00'],
  [wheelchair, '4,200 pushes', '4 200 poussées', '4,200 pushes'],
  [yoga, '1:00:00', '1:00:00', '1:00:00'],
  [unknownCase, '45:00', '45:00', '45:00'],
  [{ type: 'Walking', isDaily: true }, '- steps', '- pas', '- steps'],
])('%j reads "%s", "%s", "%s"', (activity, inEnglish, inFrench, inMiles) => {
  const texts = [english, french, imperial].map(options =>
    getActivityDescription(options)({ activity }),
  )
  expect(texts).toEqual([inEnglish, inFrench, inMiles])
})

const readRows = (options: typeof english, activity: ActivityRecord, displayPoint = true) =>
  getActivityDetails({ ...options, displayPoint })({ activity }).map(row =>
    'value' in row ? `${row.title}: ${row.value}` : `${row.title}: ${row.points} points`,
  )

test.each<[ActivityRecord, string[]]>([
  [run, ['Distance: 8.2 km', 'Points: 40 points', 'Climb: 120 m', 'Duration: 45:00']],
  [swim, ['Distance: 1,500 m', 'Points: 40 points', 'Duration: 1:02:05']],
  [swimByHand, ['Points: 40 points', 'Duration: 30:00']],
  [stepsOfDay, ['Steps: 12,345 steps', 'Points: 40 points']],
  [walk, ['Distance: 0.5 km', 'Points: 40 points', 'Duration: 10:00']],
  [treadmill, ['Distance: 2 km', 'Points: 40 points', 'Duration: 00:59']],
  [spinning, ['Duration: 25:00:00', 'Points: 40 points']],
  [handbike, ['Points: 40 points', 'Duration: 01:00']],
  [wheelchairRun, ['Distance: 0 km', 'Points: 40 points', 'Duration: 01:00']],
  [wheelchair, ['Pushes: 4,200 pushes', 'Duration: 1:00:00']],
  [yoga, ['Duration: 1:00:00', 'Points: 40 points']],
])('the details of %j are %j', (activity, rows) => {
  expect(readRows(english, activity)).toEqual(rows)
  const withoutPoints = rows.filter(row => !row.startsWith('Points'))
  expect(readRows(english, activity, false)).toEqual(withoutPoints)
})

test('details follow language and measurement system', () => {
  expect(readRows(french, run)).toEqual([
    'Distance: 8,2 km',
    'Points: 40 points',
    'Dénivelé: 120 m',
    'Durée: 45:00',
  ])
  expect(readRows(imperial, run)).toContain('Climb: 393.7 ft')
})
