import { userUtils } from '@/engine/utils'
import { getFormattedDuration } from '@/engine/utils/durations'
import type { RankingUser } from '@/engine/utils/records'
import { getOrdinals } from '@/utils/ordinals'

/** Shown in place of an unknown time, place or age category. */
export const MISSING = '-'

const timeIn = (format: string) => (seconds?: number) =>
  typeof seconds === 'number'
    ? getFormattedDuration({ duration: seconds, format, unneededStart: null })
    : MISSING

/** Formats seconds as "1h 2m 5s". */
export const formatRaceTime = timeIn('h[h] m[m] s[s]')

/** Formats seconds as "01:2:5", for the share cards. */
export const formatChrono = timeIn('hh[:]m[:]s')

/** Formats a place as "12th". */
export const formatPosition = (place: number | undefined, language?: string | null) =>
  place ? `${place}${getOrdinals(place, language)}` : MISSING

interface RunnerLook {
  name: string
  shortName: string
  initials: string
  picture?: string
}

/** Returns how a runner is shown. For a deleted account, nothing reveals whose it was. */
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
