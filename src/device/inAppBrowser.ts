import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  type WebBrowserPresentationStyle,
} from 'expo-web-browser'
import { Platform } from 'react-native'
import type { InAppBrowser } from './inAppBrowserTypes'
import { nextTimeInFront } from './inFront'
import { openOutside } from './openOutside'
import { overWindows } from './windows'

const isIOS = Platform.OS === 'ios'

export const inAppBrowser: InAppBrowser = {
  open: async (address, settings) => {
    if (!(await isAvailable())) {
      openOutside(address)
      return
    }
    const { type } = await overWindows(() =>
      openBrowserAsync(address, {
        dismissButtonStyle: settings.dismissButtonStyle,
        controlsColor: settings.preferredControlTintColor,
        presentationStyle: settings.modalPresentationStyle as WebBrowserPresentationStyle,
        readerMode: settings.readerMode,
        showTitle: settings.showTitle,
        // One setting colours the bar of both systems.
        toolbarColor: isIOS ? settings.preferredBarTintColor : settings.toolbarColor,
        secondaryToolbarColor: settings.secondaryToolbarColor,
        enableBarCollapsing: settings.enableUrlBarHiding,
        enableDefaultShareMenuItem: settings.enableDefaultShare,
        // On Android, a link back into the application closes the page only if the page belongs to
        // the application's own task.
        createTask: !settings.forceCloseOnRedirection,
        // A page that the member left by the home button keeps its task. The proxy would only bring
        // that one to the front, instead of opening the new page.
        useProxyActivity: false,
        // Without this, Android closes the page as soon as the member leaves it.
        showInRecents: true,
      }),
    )
    // On Android, `openBrowserAsync` resolves when the page has opened, not when it has closed.
    if ((type as string) === 'opened') await nextTimeInFront()
  },
  close: () => {
    if (!isIOS) return
    Promise.resolve(dismissBrowser()).catch(() => {
      // The member has already closed the page.
    })
  },
}

const isAvailable = async () => {
  if (isIOS) return true
  const { browserPackages } = await getCustomTabsSupportingBrowsersAsync()
  return browserPackages.length > 0
}
