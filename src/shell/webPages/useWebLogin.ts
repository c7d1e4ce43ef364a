import { useRoute } from '@react-navigation/native'
import { useContext } from 'react'
import { shallowEqual, useSelector } from 'react-redux'
import { getAppLanguage } from '@/i18n'
import { LoginContext } from '@/shell/contexts'
import { getAppToken, getDeviceId, getDeviceType, type RootState } from '@/state'
import { useTheme } from '@/theme'
import { reportError } from '@/tracking'
import { openWebLogin } from './openWebLogin'

type WebLoginRequest = Parameters<typeof openWebLogin>[0]

/**
 * Returns a function that opens the web pages for sign-up and login, with the data about this phone
 * that they need. Call it in the press handler before any `await`.
 */
export const useWebLogin = () => {
  const known = useSelector(getRequest, shallowEqual)
  const { hasSSOLogin } = useContext(LoginContext) ?? {}
  const route = useRoute()
  const toolbarColor = useTheme().colors.primary
  return (request: WebLoginRequest) => {
    openWebLogin({ ...known, hasSSOLogin, route, toolbarColor, ...request }).catch(reportError)
  }
}

const getRequest = (state: RootState): WebLoginRequest => ({
  adjustToken: getAppToken(state),
  appLanguage: getAppLanguage(state),
  clientId: state.appStore.clientId,
  deviceId: getDeviceId(state),
  deviceType: getDeviceType(state),
})
