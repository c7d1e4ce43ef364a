// These three modules start working when they are imported. All others load when first used.
import '@/engine/store/createQelStore'
import '@/device/nativeSplash'
import '@/device/phoneId'
import NetInfo from '@react-native-community/netinfo'
import { Provider } from 'react-redux'
import { getBuildValue } from '@/config/build'
import { isAndroid } from '@/config/platform'
import { registerBackgroundTask } from '@/device/backgroundTask'
import { TouchBoundary } from '@/device/crashReporter'
import { followNetworkEvents } from '@/device/networkEvents'
import { followTimezone } from '@/device/timezoneEvents'
import { setNavigator } from '@/shell/navigation'
import { setContextIcons } from '@/shell/navigation/tabIcons'
import { ThemeProvider } from '@/shell/theme'
import { getQelStore } from '@/state'
import { googleFitBackgroundTask } from '@/state/health/stepTask'
import { registerTheme } from '@/theme'
import { AppContainer } from './AppContainer'
import { offerInConsole } from './console'
import { checkEnvironment, getEdition } from './edition'

// This runs when the bundle loads, not in a component: Android may start the application for the
// background task alone, without rendering anything.
if (getBuildValue('HAS_STEP_TRACKER_BACKGROUND_SERVICE') === 'true' && isAndroid) {
  registerBackgroundTask(googleFitBackgroundTask)
}
// Only the device's own connection matters. By default, the library would also call a public host
// again and again.
NetInfo.configure({ reachabilityShouldRun: () => false })
followNetworkEvents()
followTimezone()
checkEnvironment()
const edition = getEdition()
registerTheme(edition.theme)
setNavigator(edition.navigator)
setContextIcons(edition.assets.icons)
const store = getQelStore()
offerInConsole(store)

export const App = () => (
  <Provider store={store}>
    <TouchBoundary>
      <ThemeProvider editionTheme={edition.theme}>
        <Content />
      </ThemeProvider>
    </TouchBoundary>
  </Provider>
)

const Content = () => {
  const application = <AppContainer assets={edition.assets} defaultContexts={edition.contexts} />
  // The condition must be written out here. Otherwise Metro would keep the gallery in store builds.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    const { GalleryGate } =
      require('./gallery/GalleryGate') as typeof import('./gallery/GalleryGate')
    return <GalleryGate>{application}</GalleryGate>
  }
  return application
}
