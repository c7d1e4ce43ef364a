import { Provider } from 'react-redux'
import { getBuildValue } from '@/config/build'
import { isAndroid } from '@/config/platform'
import { registerBackgroundTask } from '@/device/backgroundTask'
import { ThemeProvider } from '@/shell/ThemeProvider'
import { getQelStore } from '@/state'
import { googleFitBackgroundTask } from '@/state/stepTask'
import { registerTheme } from '@/theme'
import { TouchBoundary } from '@/tracking'
import { AppContainer } from './AppContainer'
import { checkEnvironment, getEdition } from './edition'

// All of this happens while the code loads: the system may start it for the background task alone,
// without any screen.
if (getBuildValue('HAS_STEP_TRACKER_BACKGROUND_SERVICE') === 'true' && isAndroid) {
  registerBackgroundTask(googleFitBackgroundTask)
}
checkEnvironment()
const edition = getEdition()
registerTheme(edition.theme)
const store = getQelStore()

export const App = () => (
  <Provider store={store}>
    <TouchBoundary>
      <ThemeProvider editionTheme={edition.theme}>
        <AppContainer />
      </ThemeProvider>
    </TouchBoundary>
  </Provider>
)
