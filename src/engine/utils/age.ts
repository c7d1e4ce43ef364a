/** A string counts by its first ten characters, other values by their day in local time. */
export type DateValue = string | { valueOf(): number } | null

/** Whole years from the birthday to the date (today when none is given), by calendar date. */
export function getAge(birthday?: DateValue, date: DateValue = new Date()): number | undefined {
  const born = readDay(birthday)
  const day = readDay(date)
  if (!born || !day) return undefined
  const isBeforeBirthday =
    day.month < born.month || (day.month === born.month && day.day < born.day)
  return day.year - born.year - (isBeforeBirthday ? 1 : 0)
}

function readDay(value?: DateValue) {
  if (value === undefined || value === null) return undefined
  if (typeof value === 'string') {
    const [year, month, day] = /^\d{4}-\d\d-\d\d/.exec(value)?.[0].split('-').map(Number) ?? []
    const isReadable = year !== undefined && month && month <= 12 && day && day <= 31
    return isReadable ? { year, month, day } : undefined
  }
  const date = new Date(Number(value))
  if (Number.isNaN(date.getTime())) return undefined
  return { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() }
}
