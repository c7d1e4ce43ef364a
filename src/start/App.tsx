// These three begin their work when they are loaded. Everything else loads when it is first used.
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

// All of this happens while the code loads: the system may start it for the background task alone,
// without any screen.
if (getBuildValue('HAS_STEP_TRACKER_BACKGROUND_SERVICE') === 'true' && isAndroid) {
  registerBackgroundTask(googleFitBackgroundTask)
}
// Only the connection of the device counts. The library would ask a public host for more, again and
// again.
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
  // Spelled out here: only then does the bundler leave the gallery out of the builds for the stores.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    const { GalleryGate } =
      require('./gallery/GalleryGate') as typeof import('./gallery/GalleryGate')
    return <GalleryGate>{application}</GalleryGate>
  }
  return application
}
