import { getAdjustConfig } from '@/config/build'
import { isAndroid, isIOS } from '@/config/platform'
import { attribution } from '@/device/attribution'
import type { UserDevice } from '@/engine/utils/records'
import { reportError } from './crashReports'

type Dispatch = (action: unknown) => unknown

const TRACKING_AUTHORISED = 3

let updateUserDevices: ((device: UserDevice) => unknown) | undefined

/** Registers the action that adds a device to the member's record, which this layer cannot import. */
export function recordDevicesWith(action: (device: UserDevice) => unknown) {
  updateUserDevices = action
}

let refusals = 0

/**
 * Stops install attribution, and cancels a start that still waits for the application to be active or
 * for the tracking permission.
 */
export function stopAdjust() {
  refusals++
  attribution.stop().catch(reportError)
}

/** Starts install attribution and records the phone's advertising id. */
export const configureAdjustService = (appToken: string) => async (dispatch: Dispatch) => {
  if (!isIOS && !isAndroid) return
  const refusalsBefore = refusals
  const isWanted = () => refusals === refusalsBefore
  try {
    if (isIOS && (await attribution.requestTrackingAuthorization()) !== TRACKING_AUTHORISED) return
    await attribution.start({ appToken, environment: getAdjustConfig() ?? '', isWanted })
    const device = isWanted() && (await readDevice())
    if (!device || !isWanted()) return
    dispatch({ type: 'SET_DEVICE_ID_SUCCESS', device })
    if (updateUserDevices) dispatch(updateUserDevices(device))
  } catch (error) {
    console.error('Error getting device id', error)
  }
}

async function readDevice(): Promise<UserDevice> {
  if (!(await attribution.isEnabled())) throw new Error('SDK not enabled')
  if (isIOS) {
    const id = await attribution.getIdfa()
    if (!id) throw new Error('Error on getting idfa')
    return { type: 'idfa', id }
  }
  const id = await attribution.getGoogleAdId()
  if (!id) throw new Error('Error on getting google adId')
  return { type: 'gps_adid', id }
}
