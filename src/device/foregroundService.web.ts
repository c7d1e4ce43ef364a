import type { NotificationChannel, StickyNotification } from './foregroundServiceTypes'
import { simulate } from './simulation'

let shown: StickyNotification | undefined

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({ getStickyNotification: () => shown })
}

/**
 * Used only when the page's URL selects Android, with `?os=android`. The console shows the text.
 */
export class ForegroundService {
  static async createNotificationChannel(_channel: NotificationChannel): Promise<void> {}

  static startService = show

  static updateNotification = show

  static async stopService(): Promise<void> {
    shown = undefined
    console.info('The notification is gone.')
  }
}

async function show(notification: StickyNotification): Promise<void> {
  shown = notification
  console.info(`Notification: ${notification.title}`)
}
