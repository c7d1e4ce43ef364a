import { PermissionsAndroid, Platform, type Permission, type Rationale } from 'react-native'
import { askInTurn } from './askInTurn'

/** Android's API level, such as 33 for Android 13. */
export const androidVersion = Number(Platform.Version)

/** Asks the member. Only "granted" means yes. */
export const askPermission = async (name: string, rationale?: Rationale): Promise<string> =>
  (await PermissionsAndroid.check(name as Permission))
    ? 'granted'
    : askInTurn(() => PermissionsAndroid.request(name as Permission, rationale))

/** Asks for several permissions at once. Returns the results by permission name. */
export const askPermissions = (names: string[]): Promise<Record<string, string>> =>
  askInTurn(() => PermissionsAndroid.requestMultiple(names as Permission[]))
