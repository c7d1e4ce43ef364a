export { convertLegacyScreenPath } from './convertLegacyScreenPath'
export { getDeviceScheme } from './getDeviceScheme'
export { isScreenInNavigator } from './getLinkFate'
export { createLinkDesk, type Credentials } from './linkDesk'
export { getScreenNameFromDeeplink, withoutToken } from './linkText'
export { navigateWithDeeplink } from './navigateWithDeeplink'
export {
  getNavigatorScreenIdentifier,
  getScreenPathFromScreen,
  getStackNameFromScreen,
} from './treeSearch'
