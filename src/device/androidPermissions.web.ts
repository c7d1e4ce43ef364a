import type { Rationale } from 'react-native'
import { simulate } from './simulation'

const answers: Record<string, string> = {}

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({
    /** `device.setAndroidPermission('android.permission.CAMERA', 'denied')` */
    setAndroidPermission: (name: string, answer: string) => {
      answers[name] = answer
    },
  })
}

/** The last API level that asks before it shows photos, so that the whole flow can be seen. */
export const androidVersion = 32

/** Called only when the page's URL selects Android, with `?os=android`. */
export const askPermission = async (name: string, _rationale?: Rationale): Promise<string> =>
  answers[name] ?? 'granted'

export const askPermissions = async (names: string[]): Promise<Record<string, string>> =>
  Object.fromEntries(names.map(name => [name, answers[name] ?? 'granted']))
