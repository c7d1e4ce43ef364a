import { simulate } from './simulation'

const GRANTED = 2

let permission = GRANTED

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({
    /** `device.setPushPermission(3)` makes notifications arrive quietly. */
    setPushPermission: (number: number) => {
      permission = number
    },
  })
}

/** Called only when the page's URL selects iOS, with `?os=ios`. */
export const getPushPermission = async (): Promise<number> => permission

export const requestPushPermission = async (): Promise<void> => {
  permission = GRANTED
}
