import { useCallback, useEffect, useRef } from 'react'
import { useTheme } from '@/theme'
import { openInAppBrowser } from './openInAppBrowser'
import { useWebviewUrl } from './useWebviewUrl'

/** Returns a press handler that opens the web page on which members edit their account. */
export const useOpenProfileEditor = (clientIdStore: string | null | undefined) => {
  const url = useWebviewUrl({ path: 'profile/edit', clientIdStore, connect: true })
  const toolbarColor = useTheme().colors.primary
  const isAwaited = useRef(false)

  const open = useCallback(() => {
    isAwaited.current = !url
    // There is no `await` before this, since a browser opens windows only during a press.
    if (url) openInAppBrowser({ url, toolbarColor }).catch(tellFailure)
  }, [toolbarColor, url])

  useEffect(() => {
    if (isAwaited.current) open()
  }, [open])
  return open
}

/** Leaves out the reason, which may contain the URL and so the token. */
const tellFailure = () => console.error('Error on opening the profile editor')
