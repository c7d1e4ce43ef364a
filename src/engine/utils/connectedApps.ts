import type { ActivityRecord, PullTransaction } from './records'

/** The trackers that the phone itself feeds. */
export const UserAppsConstants = {
  /** The application's own tracker: the phone's steps, and activities entered by hand. */
  VANDREL: 'vandrel',
  /** Apple HealthKit */
  APPLE: 'apple',
} as const

/** Which trackers a pull still waits for, and the activities that it brought. */
export function checkAppsStatus({ apps }: PullTransaction): {
  /** Statuses of the apps that are not synced yet; undefined for an app without a status. */
  status: (string | undefined)[]
  activities: ActivityRecord[]
} {
  const pulled = Object.values(apps)
  return {
    status: pulled.map(({ status }) => status).filter(status => status !== 'SYNCED'),
    activities: pulled.flatMap(({ activities }) => activities ?? []),
  }
}

export const appsUtils = { checkAppsStatus }
