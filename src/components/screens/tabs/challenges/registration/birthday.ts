import { dayjs } from '@/config/dates'
import type { IsoDate } from '@/engine/utils/records'

// A birthday is a day, not a moment. These functions use UTC, since west of Greenwich the local
// time would still be in the day before.

/** The parts of a birthday, as the member has typed them. */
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

/** Returns midnight of that day in UTC, or `null` for a date that does not exist. */
export const toBirthDate = ({ day = '', month = '', year = '' }: BirthdayParts): IsoDate | null => {
  const text = [year.trim(), ...[month, day].map(part => part.trim().padStart(2, '0'))].join('-')
  const date = dayjs.utc(text, 'YYYY-MM-DD', true)
  return date.isValid() ? date.toISOString() : null
}
