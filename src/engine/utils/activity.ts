import { ERRORS } from './constants/activityErrors'
import { getFormattedDuration } from './durations'
import { formatNumber } from './numbers'
import type { ActivityRecord } from './records'
import type { Translate } from './translate'
import { convertDistance } from './units'
import { notUndefined } from './values'

/** One row of an activity's details. The detail view renders `points` with an icon. */
export type ActivityDetailRow =
  { title: string; value: string } | { title: string; points: number | undefined }

interface TextOptions {
  t: Translate
  locale?: string
  measurementSystem?: string | null
}

export interface DisplayerInput extends TextOptions {
  activity: ActivityRecord
  /** Points get a row only where this is set. */
  displayPoint?: boolean
  /** Template for durations, in place of the one in the catalogue. */
  durationFormat?: string
}

export type Displayer = (input: DisplayerInput) => ActivityDetailRow | undefined
export type Condition = (input: DisplayerInput) => boolean
/** Displayers by sport type, spelled as in `ActivityRecord.type`. */
export type DisplayerTable = Partial<Record<string, Displayer[]>>

export const displayers = makeDisplayers(formatNumber)

export const conditions = {
  isDailyStep: ({ activity }: DisplayerInput) => Boolean(activity.isDaily),
  isNotDailyStep: ({ activity }: DisplayerInput) => !activity.isDaily,
  hasDistance: ({ activity }: DisplayerInput) => isPositive(activity.distance),
  hasNoDistance: ({ activity }: DisplayerInput) => !isPositive(activity.distance),
  hasClimb: ({ activity }: DisplayerInput) => isPositive(activity.climb),
  displayIf:
    (condition: Condition) =>
    (displayer: Displayer): Displayer =>
    input =>
      condition(input) ? displayer(input) : undefined,
}

export const { activityDetailsConfig, activityDescriptionConfig } = makeActivityTables(displayers)

/** Returns a function that turns an activity into the rows of its detail view. */
export function getActivityDetails({
  configs = activityDetailsConfig.activityDetailsConfigs,
  defaultConfig = activityDetailsConfig.defaultDisplayedConfig,
  displayPoint,
  t,
  locale,
  measurementSystem,
}: TextOptions & {
  displayPoint?: boolean
  configs?: DisplayerTable
  defaultConfig?: Displayer[]
}) {
  return ({ activity }: { activity: ActivityRecord }): ActivityDetailRow[] =>
    (configs[activity.type] ?? defaultConfig)
      .map(displayer => displayer({ activity, displayPoint, t, locale, measurementSystem }))
      .filter(notUndefined)
}

/** Returns a function that describes an activity in one line, for feeds and lists. */
export function getActivityDescription({
  configs = activityDescriptionConfig.activityDescriptionConfigs,
  defaultConfig = activityDescriptionConfig.defaultDescriptionConfig,
  separator = ' - ',
  durationFormat,
  t,
  locale,
  measurementSystem,
}: TextOptions & {
  configs?: DisplayerTable
  defaultConfig?: Displayer[]
  separator?: string
  durationFormat?: string
}) {
  return ({ activity }: { activity: ActivityRecord }): string =>
    (configs[activity.type] ?? defaultConfig)
      .map(displayer => displayer({ activity, t, locale, measurementSystem, durationFormat }))
      .map(row => (row && 'value' in row ? row.value : ''))
      .filter(Boolean)
      .join(separator)
}

/** The translation key of the reason why the server refused an activity. */
export function getErrorKeyFromType(issue: string): string {
  const error = ERRORS.find(({ match }) => match.includes(issue))
  return `activity.error.${error?.key ?? 'default'}`
}

export function getCoins(points = 0): number {
  return Math.floor(points / 5)
}

export const activityUtils = {
  getErrorKeyFromType,
  getActivityDetails,
  activityDetailsConfig,
  getActivityDescription,
  activityDescriptionConfig,
  conditions,
  displayers,
  getCoins,
}

export function makeDisplayers(writeNumber: typeof formatNumber) {
  const writeDistance = (metres: number | undefined, to: string, input: DisplayerInput) => {
    const { locale, measurementSystem: toMeasurementSystem } = input
    const { value, unit } = convertDistance(metres, { from: 'm', to, toMeasurementSystem })
    return `${writeNumber(value, { locale, maximumFractionDigits: 2 })} ${unit}`
  }

  /** "12,345 steps" */
  const countedBy =
    (titleKey: string): Displayer =>
    ({ activity, t, locale }) => {
      const title = t(titleKey)
      const value = `${writeNumber(activity.steps, { locale })} ${title.toLowerCase()}`
      return { title, value }
    }

  const distanceIn =
    (unit: string): Displayer =>
    input =>
      isWithoutDistance(input.activity)
        ? undefined
        : {
            title: input.t('vek-ui.activity.detail.distance'),
            value: writeDistance(input.activity.distance, unit, input),
          }

  return {
    points: ({ activity, displayPoint, t }) =>
      displayPoint ? { title: t('user.points'), points: activity.points } : undefined,
    distance: distanceIn('km'),
    distanceInMeters: distanceIn('m'),
    climb: input =>
      isPositive(input.activity.climb)
        ? {
            title: input.t('vek-ui.activity.detail.climb'),
            value: writeDistance(input.activity.climb, 'm', input),
          }
        : undefined,
    duration: ({ activity, t, durationFormat }) => ({
      title: t('vek-ui.activity.detail.duration'),
      value: getFormattedDuration({
        duration: activity.duration,
        format: durationFormat || t('vek-ui.duration.format'),
        unneededStart: t('vek-ui.duration.unneeded-start'),
      }),
    }),
    steps: countedBy('vek-ui.activity.detail.steps'),
    // Wheelchairs report their pushes as steps.
    pushes: countedBy('vek-ui.activity.detail.pushes'),
  } satisfies Record<string, Displayer>
}

export function makeActivityTables(rows: ReturnType<typeof makeDisplayers>) {
  const { points, distance, distanceInMeters, climb, duration, steps, pushes } = rows
  const { displayIf, hasDistance, hasNoDistance, isDailyStep, isNotDailyStep } = conditions
  const distanceIfAny = displayIf(hasDistance)(distance)
  const stepsOfDay = displayIf(isDailyStep)(steps)
  const distanceOfWalk = displayIf(isNotDailyStep)(distance)
  const durationOfWalk = displayIf(isNotDailyStep)(duration)

  const outdoorDetails = [distance, points, climb, duration]
  // Points come after the distance, or after the duration if there is no distance.
  const indoorDetails = [
    distanceIfAny,
    displayIf(hasDistance)(points),
    duration,
    displayIf(hasNoDistance)(points),
  ]

  return {
    activityDetailsConfig: {
      defaultDisplayedConfig: [duration, points],
      activityDetailsConfigs: {
        Hiking: outdoorDetails,
        Running: outdoorDetails,
        Cycling: outdoorDetails,
        Swimming: [distanceInMeters, points, climb, duration],
        Walking: [stepsOfDay, distanceOfWalk, points, durationOfWalk],
        Treadmill: indoorDetails,
        IndoorCycling: indoorDetails,
        Handbike: [distanceIfAny, points, duration],
        RunWheelchair: [distance, points, duration],
        WalkWheelchair: [distance, points, duration],
        Wheelchair: [pushes, duration],
      } as DisplayerTable,
    },
    activityDescriptionConfig: {
      defaultDescriptionConfig: [duration],
      activityDescriptionConfigs: {
        Hiking: [distance, duration],
        Running: [distance, duration],
        Cycling: [distance, duration],
        Swimming: [distanceInMeters, duration],
        Walking: [stepsOfDay, distanceOfWalk, durationOfWalk],
        Treadmill: [distanceIfAny, duration],
        IndoorCycling: [distanceIfAny, duration],
        Handbike: [distanceIfAny, duration],
        RunWheelchair: [distance, duration],
        WalkWheelchair: [distance, duration],
        Wheelchair: [pushes],
      } as DisplayerTable,
    },
  }
}

/** Whether the member has entered the activity in a form that asks for no distance. */
function isWithoutDistance({ distance, isUserCreated }: ActivityRecord): boolean {
  return Boolean(isUserCreated) && !isPositive(distance)
}

function isPositive(value: number | undefined): boolean {
  return value !== undefined && value > 0
}
