import { dayjs as dateLibrary, relativeTimeOptions } from '@/config/dates'
import { getFormattedDuration } from './durations'

type DateLibrary = typeof dateLibrary
export type AnyDate = Parameters<DateLibrary>[0]

/** The header of a feed day: a translation key for today and yesterday, otherwise the date. */
export function getFeedDay(date: AnyDate, dayjs: DateLibrary = dateLibrary): string {
  const day = dayjs(date)
  const today = dayjs()
  if (day.isSame(today, 'day')) return 'ds-feed.today'
  if (day.isSame(today.subtract(1, 'day'), 'day')) return 'ds-feed.yesterday'
  return day.format(day.isSame(today, 'year') ? 'dddd D MMMM' : 'dddd D MMMM YYYY')
}

/**
 * The time until the start or the end, rounded down to whole units: 47 hours become "a day". The
 * thresholds between the units are global and stay set for every later relative time.
 */
export function roundFloorBetweenDates({
  isOnFuture,
  start,
  end,
  dayjs = dateLibrary,
}: {
  isOnFuture: boolean
  start?: AnyDate
  end?: AnyDate
  dayjs?: DateLibrary
}): string {
  const { rounding } = relativeTimeOptions
  relativeTimeOptions.rounding = Math.floor
  relativeTimeOptions.thresholds = [
    { l: 's', r: 59, d: 'second' },
    { l: 'm', r: 1 },
    { l: 'mm', r: 59, d: 'minute' },
    { l: 'h', r: 1 },
    { l: 'hh', r: 23, d: 'hour' },
    { l: 'd', r: 1 },
    { l: 'dd', r: 30, d: 'day' },
    { l: 'M', r: 1 },
    { l: 'MM', r: 11, d: 'month' },
    { l: 'y', r: 1 },
    { l: 'yy', d: 'year' },
  ]
  try {
    return dayjs(isOnFuture ? start : end).fromNow(true)
  } finally {
    relativeTimeOptions.rounding = rounding
  }
}

/** British dates with a 12-hour clock. */
export function overrideMoment(dayjs: DateLibrary): void {
  dayjs.updateLocale('en-gb', {
    formats: {
      LT: 'hh:mm A',
      LTS: 'hh:mm:ss A',
      L: 'DD/MM/YYYY',
      LL: 'D MMMM YYYY',
      LLL: 'D MMMM YYYY hh:mm A',
      LLLL: 'dddd, D MMMM YYYY hh:mm A',
    },
  })
}

/** Sets the date locale. English, and languages that the build lacks, get British dates. */
export async function setMomentLocale(dayjs: DateLibrary, locale?: string | null): Promise<void> {
  const platformLocale = new Intl.DateTimeFormat().resolvedOptions().locale
  const [language = 'en'] = (locale || platformLocale || 'en').split('-')
  dayjs.locale(language !== 'en' && language in dayjs.Ls ? language : 'en-gb')
}

/** Returns milliseconds. A missing or invalid date gives NaN, so that every comparison is false. */
export function toInstant(date: AnyDate): number {
  return dateLibrary(date ?? NaN).valueOf()
}

/** Splits an ISO string into year, month and day, without parsing it as a date. */
export function getDetailsFromDate(date: string) {
  const [year, month, day] = date.slice(0, 10).split('-')
  return { year, month, day }
}

export const dateUtils = {
  getFeedDay,
  roundFloorBetweenDates,
  overrideMoment,
  setMomentLocale,
  getFormattedDuration,
  getDetailsFromDate,
}
