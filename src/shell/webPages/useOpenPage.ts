import { useTheme } from '@/theme'
import { openInAppBrowser } from './openInAppBrowser'

/** Gives what opens an address in the in-app browser. One that cannot be opened shows nothing. */
export const useOpenPage = () => {
  const toolbarColor = useTheme().colors.primary
  return (url: string) => {
    openInAppBrowser({ url, toolbarColor }).catch(error =>
      console.warn('The page did not open', error),
    )
  }
}
