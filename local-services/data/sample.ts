/** Helpers for the sample records: dates relative to the start of the server, and URLs. */
export interface Sample {
  /** ISO date of that hour (UTC), so many days ago; never later than the start. */
  daysAgo: (days: number, hour?: number) => string
  daysAhead: (days: number, hour?: number) => string
  startedAt: Date
  /** URL of a picture that the server draws. */
  picture: (name: string) => string
  /** URL of one of the server's plain pages. */
  page: (path: string) => string
}

export const createSample = (startedAt: Date, origin: string): Sample => {
  const at = (days: number, hour: number) => {
    const date = new Date(startedAt)
    date.setUTCDate(date.getUTCDate() + days)
    date.setUTCHours(hour, 0, 0, 0)
    return date
  }
  return {
    startedAt,
    daysAgo: (days, hour = 9) => {
      const latest = startedAt.getTime() - 60_000
      // A month can begin earlier or later here than in UTC. Today's records always belong to it.
      const today = new Date(startedAt).setHours(0, 0, 0, 0)
      const midnight = Math.max(at(-days, 0).getTime(), days ? 0 : today)
      const date = Math.max(midnight, Math.min(at(-days, hour).getTime(), latest))
      return new Date(date).toISOString()
    },
    daysAhead: (days, hour = 9) => at(days, hour).toISOString(),
    picture: name => `${origin}/assets/${name}`,
    page: path => `${origin}/web/${path}`,
  }
}

/**
 * Ids are 24 hexadecimal digits: the kind's letter, zeros, a number.
 * a members, b groups, c clients, d challenges, e rewards, f products, ac activities.
 */
export const idOf = (kind: string, number: number) =>
  kind + String(number).padStart(24 - kind.length, '0')

/** Sample records have smaller numbers than the ones that are added while the server runs. */
export const FIRST_ADDED = 1_000_000

/** A text in both languages of the sample records. */
export type Text = [en: string, fr: string]

/** Colours of companies and teams. */
export const groupColors = ['#2B5FE3', '#E3582B', '#2BA84A']

export const byId = <Item extends { _id: string }>(records: Item[]) =>
  new Map(records.map(record => [record._id, record]))
