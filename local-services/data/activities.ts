import type { StoredActivity } from '../world'
import { pastRaceDay, PAST_SEASONS } from './plainChallenges'
import { idOf, type Sample } from './sample'

const MONTHS = 13

/** The activities of the sample members over thirteen months. */
export const createActivities = (sample: Sample): Map<string, StoredActivity> => {
  // Monthly rankings leave out members without an activity this month, so Ugo swims today.
  const ugosSwim = workout(21, 0, 'Swimming', 1_500, 1.4, apps.trackerone)
  const activities = [...annsLastWeeks, ...annsYear(), ...everyonesYear(), ...races(), ugosSwim]
  return new Map(
    activities.map(({ member, day, hour, ...fields }, index) => {
      const _id = idOf('ac', index + 1)
      const date = sample.daysAgo(day, hour)
      const activity = {
        isValid: true,
        issues: [],
        isDaily: false,
        isUserCreated: false,
        app: apps.trackerone,
        ...fields,
      }
      const points = activity.isValid ? pointsOf(activity) : 0
      return [_id, { _id, user: idOf('a', member), date, addedAt: date, ...activity, points }]
    }),
  )
}

/**
 * One point for every hundred steps. Without steps, one for every minute. Without a duration, one
 * for every hundred metres.
 */
export const pointsOf = ({ steps, duration, distance }: Partial<StoredActivity>) =>
  Math.round(steps ? steps / 100 : duration ? duration / 60 : (distance ?? 0) / 100)

interface Row extends Partial<Omit<StoredActivity, 'user' | 'date'>> {
  member: number
  day: number
  hour: number
  type: string
}

const apps = {
  trackerone: { name: 'trackerone', label: 'Tracker One' },
  trackertwo: { name: 'trackertwo', label: 'Tracker Two' },
  vandrel: { name: 'vandrel', label: 'Steps' },
  imports: { name: 'imports', label: 'Import' },
}

const ann = (day: number, hour: number, type: string, fields: Partial<Row>): Row => ({
  member: 1,
  day,
  hour,
  type,
  ...fields,
})

const steps = (member: number, day: number, count: number): Row => ({
  member,
  day,
  hour: 0,
  type: 'Walking',
  steps: count,
  distance: Math.round(count * 0.72),
  isDaily: true,
  app: apps.vandrel,
})

/** What Ann's feed shows: every kind of activity, valid and refused. */
const annsLastWeeks: Row[] = [
  steps(1, 0, 6_240),
  ann(0, 5, 'Running', { distance: 5_000, duration: 1_710, climb: 40 }),
  steps(1, 1, 9_812),
  ann(1, 17, 'Running', { distance: 6_300, duration: 2_130, climb: 65, descent: 65 }),
  ann(1, 12, 'Swimming', { distance: 800, duration: 1_320 }),
  ann(1, 9, 'Cycling', {
    distance: 9_000,
    duration: 240,
    isValid: false,
    issues: ['SPEED_TOO_FAST', 'CONFLICT'],
  }),
  ann(1, 8, 'Workout', { duration: 1_800, isUserCreated: true, app: apps.vandrel }),
  steps(1, 2, 7_455),
  ann(2, 18, 'Workout', { duration: 2_400, app: apps.imports }),
  steps(1, 3, 11_020),
  ann(3, 18, 'Cycling', {
    distance: 22_400,
    duration: 3_900,
    climb: 210,
    descent: 205,
    app: apps.trackertwo,
  }),
  ann(3, 13, 'Workout', { duration: 1_500 }),
  ann(3, 12, 'Running', { distance: 2_100, duration: 760, climb: 10 }),
  ann(3, 8, 'Running', { distance: 4_000, duration: 1_400, isValid: false, issues: ['CONFLICT'] }),
  ann(5, 7, 'Swimming', { distance: 1_000, duration: 1_680 }),
  ann(6, 9, 'Running', { distance: 15_200, duration: 5_020, climb: 90, descent: 90 }),
  steps(1, 7, 8_300),
  steps(1, 8, 10_450),
  ann(10, 18, 'Running', { distance: 7_100, duration: 2_460, climb: 50 }),
  ann(12, 10, 'Cycling', {
    distance: 24_100,
    duration: 4_320,
    climb: 300,
    app: apps.trackertwo,
  }),
  steps(1, 16, 12_700),
  ann(20, 15, 'Cycling', { distance: 21_300, duration: 3_780, climb: 150, app: apps.trackertwo }),
  steps(1, 23, 9_020),
  ann(28, 18, 'Running', { distance: 8_200, duration: 2_800, climb: 75 }),
  steps(1, 35, 8_800),
]

/** Ann walks enough every ten days to finish each past challenge. */
const annsYear = (): Row[] =>
  Array.from({ length: PAST_SEASONS.standard }, (_, index) =>
    steps(1, 36 + index * 10, 5_000 + ((index * 1_370) % 6_000)),
  )

/**
 * Activities of everyone but Ann. Member 3 is new and has none; member 4 has only some entered by
 * hand.
 */
const everyonesYear = (): Row[] =>
  range(2, 65)
    .filter(member => member !== 3 && member !== 4)
    .flatMap(member =>
      range(0, MONTHS - 1).flatMap(month => {
        const day = (offset: number) => month * 30 + ((member * 7 + month * 5 + offset) % 30)
        const effort = 0.6 + ((member * 13 + month * 7) % 20) / 20
        const rows: Row[] = [
          steps(member, day(0), Math.round(9_000 * effort)),
          steps(member, day(11), Math.round(7_400 * effort)),
          workout(member, day(4), 'Running', 5_500 * effort, 0.34, apps.trackerone),
          workout(member, day(17), 'Cycling', 18_000 * effort, 0.17, apps.trackertwo),
        ]
        const swims = (member + month) % 3 === 0
        return swims
          ? [...rows, workout(member, day(24), 'Swimming', 900 * effort, 1.7, apps.trackerone)]
          : rows
      }),
    )
    .concat(
      range(0, 3).map(index => ({
        member: 4,
        day: 2 + index * 9,
        hour: 10,
        type: 'Workout',
        duration: 1_800 + index * 600,
        isUserCreated: true,
        app: apps.vandrel,
      })),
    )

const workout = (
  member: number,
  day: number,
  type: string,
  distance: number,
  secondsForMetre: number,
  app: Row['app'],
): Row => ({
  member,
  day,
  hour: 6 + (member % 13),
  type,
  distance: Math.round(distance),
  duration: Math.round(distance * secondsForMetre * (0.9 + (member % 9) / 40)),
  climb: type === 'Swimming' ? 0 : Math.round(distance / (60 + (member % 30))),
  app,
})

/** Race results, one for each participant, all with different times. */
const races = (): Row[] => [
  ...runners(8, 44).map(member => raced(member, 32, 'Running', 10_000, 2_250)),
  raced(1, 32, 'Running', 10_000, 2_250),
  ...runners(20, 2).map(member => raced(member, 21, 'Running', 21_097, 5_100)),
  ...runners(12, 11).map(member => raced(member, 4, 'Running', 15_050, 3_400)),
  ...runners(30, 6).map(member => raced(member, 2, 'Cycling', 60_200, 6_100)),
  ...range(0, PAST_SEASONS.races - 1).flatMap(index =>
    [1, ...runners(9 + index * 4, 8)].map(member =>
      raced(member, pastRaceDay(index), 'Running', 12_100, 2_900 - index * 10),
    ),
  ),
]

/**
 * The numbers of `count` members, starting with `first`. Races get their results here and their
 * participants in `participations.ts`, so both have to name the same members.
 */
export const runners = (first: number, count: number) => range(first, first + count - 1)

const raced = (member: number, day: number, type: string, distance: number, fastest: number) => ({
  member,
  day,
  hour: 10,
  type,
  distance,
  duration: fastest + ((member * 37) % 65) * 23,
  climb: 80,
})

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index)
