import { getBuildValue } from '@/config/build'
import type { InAppBrowser } from './inAppBrowserTypes'
import { receiveLink } from './links.web'

/** The window for login and account pages, and the URL that was last opened in it. */
let login: { page: Window; address: string } | undefined

/** A window beside the application. Browsers allow it only within a press, before anything is awaited. */
export const inAppBrowser: InAppBrowser = {
  open: async address => {
    const { origin, protocol } = new URL(address)
    // A URL that begins with "javascript:" would run as a part of the application.
    if (!/^https?:$/.test(protocol)) throw new Error('Only web pages open in a window')
    const isLogin = address.startsWith(`${getBuildValue('KELMO_URL')}/`)
    if (isLogin && login && !login.page.closed && !isPhone()) {
      // The same page stays as it is, since the member may have begun to fill it in.
      if (address !== login.address) login.page.location.href = address
      login.address = address
      login.page.focus()
      return isClosed(login.page)
    }
    const opened = window.open('', '_blank', 'popup,width=480,height=800')
    if (!opened) throw new Error('The browser has not allowed the window')
    // Only the login page may reach the window that opened it.
    if (isLogin) {
      login?.page.close()
      login = { page: opened, address }
    } else opened.opener = null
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
  close: () => login?.page.close(),
}

/** Browsers on phones do not bring another page to the front, so there `focus` would do nothing. */
const isPhone = () => matchMedia('(pointer: coarse)').matches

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
