import { getBuildValue } from '@/config/build'
import { appsApi } from '@/engine/api'
import type { TrackerApp } from '@/engine/utils/records'

export const CALLBACK_SUCCESS_PARAM = 'info=appConnectionSuccess'
export const CALLBACK_ERROR_PARAM = 'info=appConnectionError'
export const CALLBACK_SUCCESS_LINK = `${getBuildValue('TRACKER_PAIRED_URL')}?${CALLBACK_SUCCESS_PARAM}`

/** The trackers that there are. */
export const getApps = async () => (await appsApi.getApps()).request

/** The address holds the token: never log, track or report it. */
export const getAppPairingLink = (appName: string, successUrl: string, errorUrl: string) =>
  appsApi.getAppPairingLink({ appName, successUrl, errorUrl })

/** Where a tracker is paired; nothing for one whose connection works. */
export const getAppConnectPage = async ({
  app,
}: {
  app: TrackerApp & { connectionStatus?: { isValid?: boolean | null } }
}) =>
  app.connectionStatus?.isValid
    ? undefined
    : getAppPairingLink(app.name, CALLBACK_SUCCESS_LINK, CALLBACK_ERROR_PARAM)

/** For each address that the pairing page passes. It never ends for one that tells no outcome. */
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
