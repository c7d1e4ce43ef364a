import { dayjs } from '@/config/dates'
import type { IsoDate } from '@/engine/utils/records'

// A birthday is a day and not a moment: in the device's time it would move west of Greenwich.

/** As they are typed. */
export interface BirthdayParts {
  day?: string
  month?: string
  year?: string
}

export const toBirthdayParts = (birthday: IsoDate | null | undefined): BirthdayParts => {
  const date = dayjs.utc(birthday || null)
  if (!date.isValid()) return {}
  return { day: date.format('DD'), month: date.format('MM'), year: date.format('YYYY') }
}

/** Midnight of that day, or null where the calendar has no such day. */
export const toBirthDate = ({ day = '', month = '', year = '' }: BirthdayParts): IsoDate | null => {
  const text = [year.trim(), ...[month, day].map(part => part.trim().padStart(2, '0'))].join('-')
  const date = dayjs.utc(text, 'YYYY-MM-DD', true)
  return date.isValid() ? date.toISOString() : null
}
