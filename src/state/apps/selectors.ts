import { getValueFromDeviceType } from '@/config/platform'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { RootState } from '../getQelStore'

const { APPLE, VANDREL } = UserAppsConstants

type State = Pick<RootState, 'apps'>

/** Whether the connections have been loaded once. */
export const isInit = ({ apps }: State) => apps.init
export const getUserApps = ({ apps }: State) => apps.connected
export const isAndroidGPSGranted = ({ apps }: State) => apps.isAndroidGPSGranted

/**
 * Returns the member's connection to a tracker, or undefined while the connections are not loaded.
 */
export const userHasApp =
  ({ appName }: { appName: string }) =>
  (state: State) =>
    isInit(state) ? getUserApps(state).find(({ app }) => app === appName) : undefined

export const hasNoApps = (state: State) => isInit(state) && getUserApps(state).length === 0
export const hasAndroidStepTracker = (state: State) =>
  Boolean(userHasApp({ appName: VANDREL })(state))
export const hasNoStepTracker = (state: State) =>
  !userHasApp({ appName: getValueFromDeviceType<string>(VANDREL, APPLE) })(state)
