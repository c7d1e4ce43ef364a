import { PermissionsAndroid, Platform, type Permission, type Rationale } from 'react-native'
import { askInTurn } from './askInTurn'

/** Version of Android's interface, 33 for Android 13. */
export const androidVersion = Number(Platform.Version)

/** Asks the member. Only "granted" means yes. */
export const askPermission = async (name: string, rationale?: Rationale): Promise<string> =>
  (await PermissionsAndroid.check(name as Permission))
    ? 'granted'
    : askInTurn(() => PermissionsAndroid.request(name as Permission, rationale))

/** Asks for several at once, and answers by name. */
export const askPermissions = (names: string[]): Promise<Record<string, string>> =>
  askInTurn(() => PermissionsAndroid.requestMultiple(names as Permission[]))
