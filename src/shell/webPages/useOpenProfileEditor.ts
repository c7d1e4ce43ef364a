import { useCallback, useEffect, useRef } from 'react'
import { useTheme } from '@/theme'
import { openInAppBrowser } from './openInAppBrowser'
import { useWebviewUrl } from './useWebviewUrl'

/** Gives what a press does that opens the web page on which the member edits the account. */
export const useOpenProfileEditor = (clientIdStore: string | null | undefined) => {
  const url = useWebviewUrl({ path: 'profile/edit', clientIdStore, connect: true })
  const toolbarColor = useTheme().colors.primary
  const isAwaited = useRef(false)

  const open = useCallback(() => {
    isAwaited.current = !url
    // Nothing is awaited first: a browser opens windows only within a press.
    if (url) openInAppBrowser({ url, toolbarColor }).catch(tellFailure)
  }, [toolbarColor, url])

  useEffect(() => {
    if (isAwaited.current) open()
  }, [open])
  return open
}

/** Without the reason, which may quote the address and so the token. */
const tellFailure = () => console.error('Error on opening the profile editor')
