import { simulate } from './simulation'

let permission = 2

simulate({
  /** `device.setPushPermission(3)` makes notifications arrive quietly. */
  setPushPermission: (number: number) => {
    permission = number
  },
})

/** Asked only where the page's address names iOS as the system. */
export const getPushPermission = async (): Promise<number> => permission
