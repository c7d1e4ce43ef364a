export { getKelmoUrl, type KelmoRequest } from './getKelmoUrl'
export { openInAppBrowser } from './openInAppBrowser'
export { openWebLogin, takePendingWebLogin } from './openWebLogin'
