import { getBuildValue } from '@/config/build'
import type { InAppBrowser } from './inAppBrowserTypes'
import { receiveLink } from './links.web'

let page: Window | null = null

/** A window beside the application. Browsers allow it only within a press, before anything is awaited. */
export const inAppBrowser: InAppBrowser = {
  open: async address => {
    const { origin, protocol } = new URL(address)
    // A URL that begins with "javascript:" would run as a part of the application.
    if (!/^https?:$/.test(protocol)) throw new Error('Only web pages open in a window')
    const opened = window.open('', '_blank', 'popup,width=480,height=800')
    if (!opened) throw new Error('The browser has not allowed the window')
    page = opened
    const isLogin = origin === new URL(getBuildValue('KELMO_URL') ?? '').origin
    // Only the login page may reach the window that opened it.
    if (!isLogin) opened.opener = null
    opened.location.href = address

    const receive = ({ data, origin: sender, source }: MessageEvent) => {
      if (source === opened && sender === origin && typeof data?.url === 'string') {
        receiveLink(data.url)
      }
    }
    if (isLogin) window.addEventListener('message', receive)
    await isClosed(opened)
    window.removeEventListener('message', receive)
  },
  close: () => page?.close(),
}

/** Browsers send no event when another window closes. */
const isClosed = (opened: Window) =>
  new Promise<void>(resolve => {
    const timer = setInterval(() => {
      if (!opened.closed) return
      clearInterval(timer)
      // The last message from the closed window may still be on the way.
      setTimeout(resolve, 100)
    }, 200)
  })
