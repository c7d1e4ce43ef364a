import type { Dayjs } from 'dayjs'
import { dayjs } from '@/config/dates'
import { AsyncStorageConstants } from '@/config/storageKeys'
import type { StepRange } from '@/device/stepStoreTypes'
import { storage } from '@/device/storage'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { UserApp } from '@/engine/utils/records'

/** Whose runs this phone makes. It outlives a sign-out. */
export interface PhoneOwner {
  userId: string
  /** The day of the first of them, "YYYY-MM-DD". */
  since: string
  /** The days before hold somebody else's steps. */
  hasTakenOver: boolean
}

export const getToday = (): string => dayjs().format('YYYY-MM-DD')

/** Notes that the phone makes this member's runs, from today when it did not before. */
export const claimPhone = async (userId: string): Promise<PhoneOwner> => {
  const stored = await storage.getItem(AsyncStorageConstants.PHONE_OWNER)
  const before = stored ? (JSON.parse(stored) as PhoneOwner) : undefined
  if (before?.userId === userId) return before
  const owner = { userId, since: getToday(), hasTakenOver: Boolean(before) }
  await storage.setItem(AsyncStorageConstants.PHONE_OWNER, JSON.stringify(owner))
  return owner
}

/**
 * Android. The day before the last pull is read again: a watch hands in its steps after midnight,
 * and after a flight east the pull lies on a later day than it was made on. Nothing for a connection
 * without any date.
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

/** iOS. Without a pull date, a workout would be lost when no run follows it on its own day. */
export const getImportStart = (userApps: UserApp[], owner: PhoneOwner): string => {
  const start = getApplePull(userApps) ? getActivityOptions(userApps).startDate : owner.since
  return limit(dayjs(start), owner).toISOString()
}

export const getActivityOptions = (userApps: UserApp[]): { startDate: string } => ({
  startDate: getPullAtDate(getApplePull(userApps)),
})

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000

/** The start of the last pull's day, and of the day before when the pull is a recent one. */
export const getPullAtDate = (lastPull?: string | number): string => {
  const pulledAt = lastPull ? dayjs(lastPull) : dayjs()
  const isRecent = Boolean(lastPull) && Date.now() - pulledAt.valueOf() < THREE_DAYS
  return (isRecent ? pulledAt.subtract(1, 'day') : pulledAt).startOf('day').toISOString()
}

const getApplePull = (userApps: UserApp[]) =>
  userApps.find(({ app }) => app === UserAppsConstants.APPLE)?.pull?.lastAt

/** The midnight at which a read starts: on no day of the member before, and today at the latest. */
const limit = (wanted: Dayjs, { hasTakenOver, since }: PhoneOwner) => {
  const start = hasTakenOver ? latestOf([wanted, dayjs(since)]) : wanted
  return (start.isAfter(dayjs()) ? dayjs() : start).startOf('day')
}

const latestOf = (days: Dayjs[]) => dayjs(Math.max(...days.map(day => day.valueOf())))

const rangeFrom = (start: Dayjs) => ({
  startDate: start.toISOString(),
  endDate: new Date().toISOString(),
})
