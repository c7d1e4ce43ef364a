export interface NotificationChannel {
  id: string
  name: string
  description: string
  enableVibration: boolean
}

export interface StickyNotification {
  channelId: string
  id: typeof STICKY_NOTIFICATION_ID
  title: string
  message: string
  /** name of a drawable in the application's Android resources */
  icon: string
  /** -2 to 2 */
  priority: number
}

/** The id never changes, since the notification outlives the process that showed it. */
export const STICKY_NOTIFICATION_ID = 3456
