import { isInFront } from './appState'
import { askInTurn } from './askInTurn'
import {
  STICKY_NOTIFICATION_ID,
  type NotificationChannel,
  type StickyNotification,
} from './foregroundServiceTypes'

const loadLibrary = () => import('react-native-notify-kit')

/**
 * Android: the notification that stays while steps are counted. It is an ongoing one without a
 * service behind it: Android ends an application that starts a service for health data before the
 * member has granted the permission to read activities.
 */
export class ForegroundService {
  static async createNotificationChannel(channel: NotificationChannel): Promise<void> {
    const { default: notifications, AndroidImportance } = await loadLibrary()
    const { id, name, description, enableVibration: vibration } = channel
    const importance = AndroidImportance.LOW
    await notifications.createChannel({ id, name, description, vibration, importance })
  }

  static startService = show

  static updateNotification = show

  static async stopService(): Promise<void> {
    latest = undefined
    const { default: notifications } = await loadLibrary()
    await notifications.cancelNotification(String(STICKY_NOTIFICATION_ID))
  }
}

let latest: StickyNotification | undefined
let hasAsked = false

async function show(notification: StickyNotification): Promise<void> {
  latest = notification
  await display(notification)
  if (hasAsked || !isInFront()) return
  hasAsked = true
  // The member may take any time to answer.
  askForNotifications().catch(error => console.error(error))
}

/** Since Android 13 nothing shows before the member has agreed. */
async function askForNotifications(): Promise<void> {
  const { default: notifications, AuthorizationStatus } = await loadLibrary()
  // Asks only the first time. Later requests show nothing, but still take the application out of
  // the foreground for a moment.
  const { authorizationStatus } = await notifications.getNotificationSettings()
  if (authorizationStatus !== AuthorizationStatus.NOT_DETERMINED) return
  await askInTurn(() => notifications.requestPermission())
  // The steps may have changed while the question was open.
  if (latest) await display(latest)
}

async function display(notification: StickyNotification): Promise<void> {
  const { default: notifications } = await loadLibrary()
  const { channelId, id, title, message, icon } = notification
  await notifications.displayNotification({
    id: String(id),
    title,
    body: message,
    android: { channelId, smallIcon: icon, ongoing: true, autoCancel: false, onlyAlertOnce: true },
  })
}
