import type { Dayjs } from 'dayjs'
import { dayjs } from '@/config/dates'
import { AsyncStorageConstants } from '@/config/storageKeys'
import type { StepRange } from '@/device/stepStoreTypes'
import { storage } from '@/device/storage'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { UserApp } from '@/engine/utils/records'

/** The member whose health data this phone sends. The record is kept after a sign-out. */
export interface PhoneOwner {
  userId: string
  /** The day since which the phone sends the member's data, "YYYY-MM-DD". */
  since: string
  /**
   * Whether the phone sent another member's data before, so that earlier steps belong to that
   * member.
   */
  hasTakenOver: boolean
  /**
   * The daily totals that the server had when this Android phone became the member's. Of these days,
   * only a higher total is sent. Missing on iOS, and in records that earlier versions stored.
   */
  sentTotals?: StepsByDay
  /**
   * What this Android phone has sent since, by day, "YYYY-MM-DD". Missing in records that earlier
   * versions stored.
   */
  ownDays?: Record<string, OwnDay>
  /** Whether the member has signed out since. Another phone may have sent more steps meanwhile. */
  hasLeft?: boolean
}

/** Step counts by day, "YYYY-MM-DD". */
export type StepsByDay = Record<string, number>

/**
 * What an Android phone has sent for one day. The day is sent again when its total has changed, and
 * otherwise only for the reasons below: the member may have put the phone away, and her new one may
 * have sent more steps.
 */
export interface OwnDay {
  /** The last total that the server accepted. */
  steps?: number
  /**
   * Whether the total went without the id of the member's client, which the background task does not
   * know. The open application then sends it once more.
   */
  lacksClientId?: boolean
  /**
   * How many runs still have to send the day, whatever its total. One if the pull date has not moved.
   * Two after a post that has failed, since the server may still carry it out after the next one.
   */
  runsOwed?: number
}

export const getToday = (): string => dayjs().format('YYYY-MM-DD')

export const getPhoneOwner = async (): Promise<PhoneOwner | undefined> => {
  const stored = await storage.getItem(AsyncStorageConstants.PHONE_OWNER)
  if (!stored) return undefined
  const { ownTotals, ...owner } = JSON.parse(stored) as PhoneOwner & { ownTotals?: StepsByDay }
  // An earlier version stored only the totals, whether they went with the client's id or not.
  const earlier = Object.entries(ownTotals ?? {}).map(([date, steps]) => [
    date,
    { steps, lacksClientId: true },
  ])
  return ownTotals ? { ...owner, ownDays: Object.fromEntries(earlier) } : owner
}

/** Called when the member signs out. */
export const leavePhone = async (): Promise<void> => {
  const owner = await getPhoneOwner()
  if (owner) await storePhoneOwner({ ...owner, hasLeft: true })
}

/**
 * Stores that this phone sends the member's health data, from today on if it did not before. Stores
 * nothing if `readSentTotals` rejects.
 */
export const claimPhone = async (
  userId: string,
  readSentTotals?: () => Promise<StepsByDay>,
): Promise<PhoneOwner> => {
  const before = await getPhoneOwner()
  const isBack = before?.userId === userId
  if (isBack && !before.hasLeft) return before
  const owner = {
    userId,
    since: isBack ? before.since : getToday(),
    hasTakenOver: isBack ? before.hasTakenOver : Boolean(before),
    sentTotals: await readSentTotals?.(),
    ownDays: {},
  }
  await storePhoneOwner(owner)
  return owner
}

/** Stores what the phone has sent. Never rejects: a day that cannot be stored is sent again. */
export const storeOwnDays = (owner: PhoneOwner, changed: Record<string, OwnDay>): Promise<void> =>
  storePhoneOwner({ ...owner, ownDays: { ...owner.ownDays, ...changed } }).catch(error =>
    console.warn('The sent steps were not stored', error),
  )

const storePhoneOwner = (owner: PhoneOwner) =>
  storage.setItem(AsyncStorageConstants.PHONE_OWNER, JSON.stringify(owner))

/**
 * Returns the days to read on Android, or undefined for a connection without any date. The day
 * before the last pull is read again, since a watch delivers its steps after midnight, and a flight
 * east moves the time of the pull to a later day.
 */
export const getStepRange = (
  { createdAt, pull }: UserApp,
  owner: PhoneOwner,
): StepRange | undefined => {
  const days = [
    pull?.lastAt ? dayjs(pull.lastAt).subtract(1, 'day') : undefined,
    createdAt ? dayjs(createdAt) : undefined,
  ].filter((day): day is Dayjs => Boolean(day?.isValid()))
  return days.length ? rangeFrom(limit(latestOf(days), owner)) : undefined
}

export const getTodaysRange = (): StepRange => rangeFrom(dayjs().startOf('day'))

/**
 * Returns the date from which to read on iOS. Without a pull date, this is the member's first day
 * on this phone: if it were always today, a workout would be lost unless it was sent on the same
 * day.
 */
export const getImportStart = (userApps: UserApp[], owner: PhoneOwner): string => {
  const start = getApplePull(userApps) ? getActivityOptions(userApps).startDate : owner.since
  return limit(dayjs(start), owner).toISOString()
}

export const getActivityOptions = (userApps: UserApp[]): { startDate: string } => ({
  startDate: getPullAtDate(getApplePull(userApps)),
})

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000

/** Returns the start of the day of the last pull, or of the day before if the pull is recent. */
export const getPullAtDate = (lastPull?: string | number): string => {
  const pulledAt = lastPull ? dayjs(lastPull) : dayjs()
  const isRecent = Boolean(lastPull) && Date.now() - pulledAt.valueOf() < THREE_DAYS
  return (isRecent ? pulledAt.subtract(1, 'day') : pulledAt).startOf('day').toISOString()
}

const getApplePull = (userApps: UserApp[]) =>
  userApps.find(({ app }) => app === UserAppsConstants.APPLE)?.pull?.lastAt

/**
 * Returns the midnight from which to read: on no day of the phone's previous member, and today at
 * the latest.
 */
const limit = (wanted: Dayjs, { hasTakenOver, since }: PhoneOwner) => {
  const start = hasTakenOver ? latestOf([wanted, dayjs(since)]) : wanted
  return (start.isAfter(dayjs()) ? dayjs() : start).startOf('day')
}

const latestOf = (days: Dayjs[]) => dayjs(Math.max(...days.map(day => day.valueOf())))

const rangeFrom = (start: Dayjs) => ({
  startDate: start.toISOString(),
  endDate: new Date().toISOString(),
})
