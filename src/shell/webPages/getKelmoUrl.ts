import { getBuildValue } from '@/config/build'
import { getValueFromDeviceType } from '@/config/platform'
import { getPhoneId } from '@/device/phoneId'
import { getTimezone } from '@/device/timezone'
import { getDeviceScheme } from '../links/getDeviceScheme'

export interface KelmoRequest {
  /** The page to open. Without it, `isSignup` decides. */
  destination?: 'signup' | 'login'
  isSignup?: boolean
  /** The company that the member has chosen. Defaults to the one in the calling screen's params. */
  enterpriseGroupId?: string
  route?: { params?: object }
  /** Whether members join through their company. Without this, the URL contains no company. */
  hasSSOLogin?: boolean
  clientId?: string
  appLanguage?: string | null
  /** If set, the URL contains the phone's ids. The token itself is not sent. */
  adjustToken?: string
  deviceId?: string
  deviceType?: string
  /** The visitor's id in analytics. */
  distinctId?: string
}

/**
 * Returns the URL of the web pages for sign-up and login. They return to the application by a link.
 */
export const getKelmoUrl = ({
  adjustToken,
  appLanguage,
  clientId,
  destination,
  deviceId,
  deviceType,
  distinctId,
  enterpriseGroupId,
  hasSSOLogin,
  isSignup = true,
  route,
}: KelmoRequest): string => {
  const page = destination || (isSignup ? 'signup' : 'login')
  const timezone = getTimezone()
  const devices = adjustToken && [
    { id: deviceId, type: deviceType },
    { id: getPhoneId(), type: getValueFromDeviceType('android_id', 'idfv') },
  ]
  const pairs = {
    webview: 1,
    'group-id': hasSSOLogin && (enterpriseGroupId || getGroupId(route)),
    'client-id': clientId,
    language: appLanguage,
    userTimezone: timezone && encodeURIComponent(timezone),
    callback_success: getDeviceScheme(),
    devices: devices && encodeURIComponent(JSON.stringify(devices)),
    'mixpanel-distinct-id': distinctId,
  }
  const query = Object.entries(pairs).filter(([, value]) => value)
  return `${getBuildValue('KELMO_URL')}/${page}?${query.map(pair => pair.join('=')).join('&')}`
}

const getGroupId = (route: KelmoRequest['route']) => {
  const { data } = (route?.params ?? {}) as { data?: { group?: { _id?: string } } }
  return data?.group?._id
}
