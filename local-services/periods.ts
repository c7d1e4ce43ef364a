/** Includes `start` and excludes `end`. */
export interface Period {
  start: string
  end: string
}

export interface PeriodQuery {
  progress?: string
  /** ISO week, 1 to 53 */
  week?: string
  /** 0 to 11 */
  month?: string
  year?: string
}

const DAY = 24 * 60 * 60 * 1000

/**
 * The period of a ranking. Undefined means all time. Days begin at midnight in this machine's time
 * zone, which is also that of the application.
 */
export const readPeriod = ({ progress, week, month, year }: PeriodQuery): Period | undefined => {
  const kind = progress ?? (week ? 'week' : month ? 'month' : year ? 'year' : undefined)
  const now = new Date()
  const inYear = Number(year ?? now.getFullYear())
  if (kind === 'week') return weekPeriod(inYear, week ? Number(week) : undefined)
  if (kind === 'month') {
    const first = Number(month ?? now.getMonth())
    return between(new Date(inYear, first), new Date(inYear, first + 1))
  }
  return kind === 'year' ? between(new Date(inYear, 0), new Date(inYear + 1, 0)) : undefined
}

/** The period of the same length right before this one. */
export const previousPeriod = ({ start, end }: Period): Period => {
  const from = new Date(start)
  const days = Math.round((new Date(end).getTime() - from.getTime()) / DAY)
  if (days < 28) return between(addDays(from, -days), from)
  const months = days > 31 ? 12 : 1
  return between(new Date(from.getFullYear(), from.getMonth() - months), from)
}

/**
 * `year` is the calendar year, so around New Year a week can belong to the ISO year before or
 * after. Of the weeks that overlap the calendar year, the last one that has begun counts.
 */
const weekPeriod = (year: number, week?: number): Period => {
  const now = new Date()
  if (!week) return weekFrom(mondayOf(now))
  const starts = [year - 1, year, year + 1]
    .map(isoYear => addDays(mondayOf(new Date(isoYear, 0, 4)), (week - 1) * 7))
    .filter(start => start < new Date(year + 1, 0) && addDays(start, 7) > new Date(year, 0))
  const begun = starts.filter(start => start <= now)
  return weekFrom(begun.at(-1) ?? starts[0] ?? mondayOf(new Date(year, 0, 4)))
}

const weekFrom = (monday: Date) => between(monday, addDays(monday, 7))

const mondayOf = (date: Date) => addDays(date, -((date.getDay() + 6) % 7))

/** Midnight of the day that comes so many days later. */
const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

const between = (start: Date, end: Date): Period => ({
  start: start.toISOString(),
  end: end.toISOString(),
})
