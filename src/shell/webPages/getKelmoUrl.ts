import { getBuildValue } from '@/config/build'
import { getValueFromDeviceType } from '@/config/platform'
import { getPhoneId } from '@/device/phoneId'
import { getTimezone } from '@/device/timezone'
import { getDeviceScheme } from '../links/getDeviceScheme'

export interface KelmoRequest {
  /** The page; without it `isSignup` decides. */
  destination?: 'signup' | 'login'
  isSignup?: boolean
  /** The company that the member has chosen. Else that of the calling screen's route is taken. */
  enterpriseGroupId?: string
  route?: { params?: object }
  /** Members join through their company: without this no company is named. */
  hasSSOLogin?: boolean
  clientId?: string
  appLanguage?: string | null
  /** Only its presence counts: then the phone's ids are sent. */
  adjustToken?: string
  deviceId?: string
  deviceType?: string
  /** Who the visitor is to analytics. */
  distinctId?: string
}

/** The address of the web pages where people sign up and log in. They answer with a link. */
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
