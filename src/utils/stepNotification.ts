import { isAndroid } from '@/config/platform'
import { ForegroundService } from '@/device/foregroundService'
import { STICKY_NOTIFICATION_ID } from '@/device/foregroundServiceTypes'
import { i18n } from '@/i18n'

const channel = {
  id: 'channelId',
  name: 'Channel name',
  description: 'Channel description',
  enableVibration: false,
}

/** The notification that shows the day's steps, without its texts. */
export const stepNotification = {
  channelId: channel.id,
  id: STICKY_NOTIFICATION_ID,
  icon: 'ic_notification',
  priority: -1,
} as const

/**
 * Returns the translation key of the notification's title. Exactly 5000 and 10000 steps get the
 * default.
 */
export const getStepsForegroundNotificationWording = (steps = NaN): string => {
  const wordings = 'foreground.notification.steps'
  if (steps < 5000) return `${wordings}.lessThan5000`
  if (steps > 5000 && steps < 10000) return `${wordings}.moreThan5000`
  return steps > 10000 ? `${wordings}.moreThan10000` : `${wordings}.default`
}

/** Shows a notification with the day's steps to members whose phone counts them, or updates it. */
export const startForegroundService = async ({
  steps,
  hasAndroidStepTracker,
  isUpdate = Boolean(steps),
  t = i18n.t,
}: {
  steps?: number
  hasAndroidStepTracker: boolean
  isUpdate?: boolean
  t?: typeof i18n.t
}): Promise<void> => {
  if (!hasAndroidStepTracker || !isAndroid) return
  try {
    // Android drops a notification whose channel does not exist yet.
    await ForegroundService.createNotificationChannel(channel)
    const title = t(getStepsForegroundNotificationWording(steps), { steps: steps ?? 0 })
    const notification = { ...stepNotification, title }
    if (isUpdate) {
      await ForegroundService.updateNotification({
        ...notification,
        message: 'Update notification',
      })
    } else {
      await ForegroundService.startService({ ...notification, message: 'Start Service' })
    }
  } catch (error) {
    console.error(error)
  }
}
