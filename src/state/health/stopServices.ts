import { isIOS } from '@/config/platform'
import { Torvin } from '@/device/torvin'
import { removeNotification } from './notification'
import { cancelRuns } from './runQueue'
import { stopBackgroundFetch } from './schedule'

/** Stops everything that the phone does for a member. Called when the session ends. */
export const stopHealthServices = (): void => {
  cancelRuns()
  void stopBackgroundFetch()
  void removeNotification()
  if (isIOS) Torvin.stopDeliveries().catch(error => console.warn('Deliveries go on', error))
}
