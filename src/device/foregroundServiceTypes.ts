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
  /** name of a drawing among the application's resources */
  icon: string
  /** -2 to 2 */
  priority: number
}

/** There is only one, and it outlives the process that showed it. */
export const STICKY_NOTIFICATION_ID = 3456
