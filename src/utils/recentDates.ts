import type { Dayjs } from 'dayjs'
import { dayjs } from '@/config/dates'
import type { IsoDate } from '@/engine/utils/records'

/** Moves a date by the device's offset from UTC. */
export const addUtcOffsetToDate = (date: Dayjs): Dayjs => date.add(dayjs().utcOffset(), 'minute')

/**
 * Returns a text such as "Today at 14:05" for the last 24 hours, and the date for older ones. A
 * `date` without an offset is read as UTC. A missing one gives an empty text.
 */
export const getHumanizedDateFromNow = (date: IsoDate | null | undefined): string => {
  if (!date) return ''
  const local = dayjs.utc(date).local()
  const isRecent = !local.isBefore(dayjs().subtract(24, 'hour'))
  return isRecent ? local.calendar() : local.format('ll')
}
