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

/** The period of a ranking. Undefined means all time. */
export const readPeriod = ({ progress, week, month, year }: PeriodQuery): Period | undefined => {
  const kind = progress ?? (week ? 'week' : month ? 'month' : year ? 'year' : undefined)
  const now = new Date()
  const inYear = Number(year ?? now.getUTCFullYear())
  if (kind === 'week') return weekPeriod(inYear, week ? Number(week) : undefined)
  if (kind === 'month') {
    const first = Number(month ?? now.getUTCMonth())
    return between(Date.UTC(inYear, first), Date.UTC(inYear, first + 1))
  }
  return kind === 'year' ? between(Date.UTC(inYear, 0), Date.UTC(inYear + 1, 0)) : undefined
}

/** The period of the same length right before this one. */
export const previousPeriod = ({ start, end }: Period): Period => {
  const from = new Date(start)
  const length = new Date(end).getTime() - from.getTime()
  if (length < 28 * DAY) return between(from.getTime() - length, from.getTime())
  const months = length > 31 * DAY ? 12 : 1
  return between(Date.UTC(from.getUTCFullYear(), from.getUTCMonth() - months), from.getTime())
}

/**
 * `year` is the calendar year, so around New Year a week can belong to the ISO year before or
 * after. Of the weeks that overlap the calendar year, the last one that has begun counts.
 */
const weekPeriod = (year: number, week?: number): Period => {
  if (!week) {
    const today = Math.floor(Date.now() / DAY) * DAY
    return weekFrom(mondayOf(today))
  }
  const starts = [year - 1, year, year + 1]
    .map(isoYear => mondayOf(Date.UTC(isoYear, 0, 4)) + (week - 1) * 7 * DAY)
    .filter(start => start < Date.UTC(year + 1, 0) && start + 7 * DAY > Date.UTC(year, 0))
  const begun = starts.filter(start => start <= Date.now())
  return weekFrom(begun.at(-1) ?? starts[0] ?? mondayOf(Date.UTC(year, 0, 4)))
}

const weekFrom = (monday: number) => between(monday, monday + 7 * DAY)

const mondayOf = (midnight: number) => midnight - ((new Date(midnight).getUTCDay() + 6) % 7) * DAY

const between = (start: number, end: number): Period => ({
  start: new Date(start).toISOString(),
  end: new Date(end).toISOString(),
})
