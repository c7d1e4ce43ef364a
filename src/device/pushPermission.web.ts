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

/** Asked only where the page's address names iOS as the system. */
export const getPushPermission = async (): Promise<number> => permission

export const requestPushPermission = async (): Promise<void> => {
  permission = GRANTED
}
