import { userUtils } from '@/engine/utils'
import { getFormattedDuration } from '@/engine/utils/durations'
import type { RankingUser } from '@/engine/utils/records'
import { getOrdinals } from '@/utils/ordinals'

/** In the place of a time, a place or a band that is not known. */
export const MISSING = '-'

const timeIn = (format: string) => (seconds?: number) =>
  typeof seconds === 'number'
    ? getFormattedDuration({ duration: seconds, format, unneededStart: null })
    : MISSING

/** "1h 2m 5s" */
export const formatRaceTime = timeIn('h[h] m[m] s[s]')

/** "01:2:5", as the share cards write it. */
export const formatChrono = timeIn('hh[:]m[:]s')

/** "12th" */
export const formatPosition = (place: number | undefined, language?: string | null) =>
  place ? `${place}${getOrdinals(place, language)}` : MISSING

interface RunnerLook {
  name: string
  shortName: string
  initials: string
  picture?: string
}

/** Nothing of a deleted account tells whose it was. */
export const describeRunner = (
  user: RankingUser | undefined,
  t: (key: string) => string,
): RunnerLook => {
  if (!user || !userUtils.isActiveUser(user)) {
    const name = t('ds-rankings.deleted.user')
    return { name, shortName: name, initials: '?' }
  }
  const { firstName, lastName, picture } = user
  const name = [firstName, lastName].filter(Boolean).join(' ') || t('ds-users.no_name_user')
  const initials = userUtils.getInitials(firstName, lastName) || '?'
  return { name, shortName: firstName || name, initials, picture }
}
