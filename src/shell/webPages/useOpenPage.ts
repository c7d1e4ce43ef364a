import { useTheme } from '@/theme'
import { openInAppBrowser } from './openInAppBrowser'

/** Returns a function that opens a URL in the in-app browser. A failure is only logged. */
export const useOpenPage = () => {
  const toolbarColor = useTheme().colors.primary
  return (url: string) => {
    openInAppBrowser({ url, toolbarColor }).catch(error =>
      console.warn('The page did not open', error),
    )
  }
}
