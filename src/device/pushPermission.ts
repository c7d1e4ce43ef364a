/**
 * iOS: the system's number for the permission to notify, 0 (not asked yet) to 4. The library counts
 * from -1.
 */
export async function getPushPermission(): Promise<number> {
  const { default: notifications } = await import('react-native-notify-kit')
  const { authorizationStatus } = await notifications.getNotificationSettings()
  return authorizationStatus + 1
}

/** Has the system ask the member. `getPushPermission` returns the answer. */
export async function requestPushPermission(): Promise<void> {
  const { default: notifications } = await import('react-native-notify-kit')
  await notifications.requestPermission()
}
