import { PermissionsAndroid, Platform, type Permission, type Rationale } from 'react-native'

/** Version of Android's interface, 33 for Android 13. */
export const androidVersion = Number(Platform.Version)

/** Asks the member. Only "granted" means yes. */
export const askPermission = (name: string, rationale?: Rationale): Promise<string> =>
  PermissionsAndroid.request(name as Permission, rationale)

/** Asks for several at once, and answers by name. */
export const askPermissions = (names: string[]): Promise<Record<string, string>> =>
  PermissionsAndroid.requestMultiple(names as Permission[])
