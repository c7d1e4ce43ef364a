import { getBuildValue } from '@/config/build'
import { appsApi } from '@/engine/api'
import type { TrackerApp } from '@/engine/utils/records'

export const CALLBACK_SUCCESS_PARAM = 'info=appConnectionSuccess'
export const CALLBACK_ERROR_PARAM = 'info=appConnectionError'
export const CALLBACK_SUCCESS_LINK = `${getBuildValue('TRACKER_PAIRED_URL')}?${CALLBACK_SUCCESS_PARAM}`

/** Returns all trackers that members can connect. */
export const getApps = async () => (await appsApi.getApps()).request

/** The URL contains the member's token: never log, track or report it. */
export const getAppPairingLink = (appName: string, successUrl: string, errorUrl: string) =>
  appsApi.getAppPairingLink({ appName, successUrl, errorUrl })

/** Returns the URL where a tracker is paired, or undefined if its connection works. */
export const getAppConnectPage = async ({
  app,
}: {
  app: TrackerApp & { connectionStatus?: { isValid?: boolean | null } }
}) =>
  app.connectionStatus?.isValid
    ? undefined
    : getAppPairingLink(app.name, CALLBACK_SUCCESS_LINK, CALLBACK_ERROR_PARAM)

/**
 * Checks a URL that the pairing page has opened. The promise stays pending if the URL contains no
 * outcome.
 */
export const handleConnectionToApp = ({ url }: { url: string }) =>
  new Promise<true>((resolve, reject) => {
    if (url.includes(CALLBACK_SUCCESS_PARAM)) resolve(true)
    else if (url.includes(CALLBACK_ERROR_PARAM)) reject()
  })

export const filterAppsByType = <Apps extends TrackerApp[] | undefined>(
  apps: Apps,
  types: string[],
) =>
  (apps?.length ? apps.filter(({ pairing }) => types.includes(pairing?.type ?? '')) : apps) as Apps
