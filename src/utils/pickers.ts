import type { ConfigType, Dayjs } from 'dayjs'
import { dayjs } from '@/config/dates'
import type { ManualActivityFeature, ValueRange } from '@/engine/utils/records'
import { getSportName } from '@/engine/utils/sportName'
import { IMPERIAL_SYSTEM, KILOMETRES, METRES } from '@/engine/utils/units'
import { i18n } from '@/i18n'

export interface PickerOption<Value extends string | number = string | number> {
  value: Value
  label: string
}

/** One picker of the form for activities entered by hand. */
export interface PickerConfig {
  /** The translation key of the title. */
  title: string
  id: 'date' | 'type' | 'distance' | 'climb' | 'duration'
  /** The initial value. */
  value: string | number
  data: PickerOption[]
}

/** The settings of each activity type, by its name in lower case. */
type ManualActivityConfig = Record<string, ManualActivityFeature>

/**
 * Returns the values from `min` to the last one that does not exceed `max`. Without a positive step
 * there is one value at most.
 */
export const getPickerRange = ({ min, max, step, unit }: ValueRange): PickerOption<number>[] => {
  // Counting in whole numbers keeps 0.6 from becoming 0.6000000000000001.
  const scale = 10 ** Math.max(...[min, max, step].map(countDecimals))
  const [first, last, distance] = [min, max, step].map(number => Math.round(number * scale)) as [
    number,
    number,
    number,
  ]
  if (first === last) return [{ value: min, label: `${min} ${unit}` }]
  const steps = distance > 0 ? Math.floor((last - first) / distance) : -1
  return Array.from({ length: steps + 1 }, (_, position) => {
    const value = (first + position * distance) / scale
    return { value, label: `${value} ${unit}` }
  })
}

/** Returns one date for each day from `startDate` to today. */
export const getDateRange = ({ startDate }: { startDate: Dayjs }): string[] => {
  const days = Math.abs(dayjs().diff(startDate, 'day'))
  return Array.from({ length: days + 1 }, (_, day) => startDate.add(day, 'day').format())
}

/** The days that an activity may be entered for, today first; none before the member joined. */
export const getPickerDates = ({
  startDate,
  type,
  createdAt,
}: {
  startDate: Dayjs
  /** The date format of the labels. */
  type: string
  createdAt?: ConfigType
}): PickerOption<string>[] => {
  const joined = createdAt ? dayjs(createdAt) : startDate
  const first = joined.isAfter(startDate) ? joined : startDate
  const today = dayjs()
  return getDateRange({ startDate: first })
    .map(text => {
      const day = dayjs(text)
      const value = day.format('DD-MM-YYYY')
      if (day.isSame(today, 'day')) return { label: i18n.t('feeds.today'), value }
      const isYesterday = day.isSame(today.subtract(1, 'day'), 'day')
      return { label: isYesterday ? i18n.t('feeds.yesterday') : day.format(type), value }
    })
    .reverse()
}

export const getVandrelActivitiesType = (types: string[]): PickerOption<string>[] =>
  types
    .map(value => ({ value, label: getSportName(value, i18n.t) }))
    .sort((a, b) => (a.label < b.label ? -1 : Number(a.label > b.label)))

/**
 * Returns the unit to show to members with imperial units. The numbers beside it are not converted.
 */
export const convertUnitFromMeasurementSystem = (
  unit: string,
  measurementSystem?: string | null,
  isClimb = false,
): string => {
  if (measurementSystem !== IMPERIAL_SYSTEM) return unit
  if (KILOMETRES.includes(unit)) return 'mi'
  if (isClimb) return 'ft'
  return METRES.includes(unit) ? 'yd' : unit
}

export const getConfigFromActivityType = (
  activityType?: string,
  config?: ManualActivityConfig,
): ManualActivityFeature | undefined => config?.[activityType?.toLowerCase() ?? '']

/** Returns the pickers for a sport. A sport without settings has one for its duration. */
export const getPickerConfigFromActivityType = (
  config: ManualActivityConfig | undefined,
  activityType = '',
  measurementSystem?: string | null,
): PickerConfig[] => {
  const sport = getConfigFromActivityType(activityType, config)
  if (!sport) return [createPicker('duration', { min: 1, max: 120, step: 1, unit: 'min' })]

  const { distanceRange, climbRange, durationRange } = sport
  const convert = (range: ValueRange, isClimb: boolean) => ({
    ...range,
    unit: convertUnitFromMeasurementSystem(range.unit, measurementSystem, isClimb),
  })
  const pickers: PickerConfig[] = []
  if (sport.withDistance && distanceRange) {
    pickers.push(createPicker('distance', convert(distanceRange, false)))
  }
  if (sport.withClimb && climbRange) pickers.push(createPicker('climb', convert(climbRange, true)))
  if (sport.withDuration && durationRange) pickers.push(createPicker('duration', durationRange))
  return pickers
}

const createPicker = (id: 'distance' | 'climb' | 'duration', range: ValueRange): PickerConfig => ({
  title: `vek-ui.picker.${id}`,
  id,
  value: range.min,
  data: getPickerRange(range),
})

const countDecimals = (number: number) => String(number).split('.')[1]?.length ?? 0
