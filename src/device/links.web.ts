import type { LinkListener } from './linksTypes'
import { withoutOverrides } from './pageAddress.web'
import { simulate } from './simulation'

const listeners = new Set<LinkListener>()

export const receiveLink = (link: string): void => listeners.forEach(listener => listener(link))

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({
    /** `device.openLink('fennrow://app/tabMoreScreen')` */
    openLink: receiveLink,
  })
}

/** The page's own URL. */
export const getLaunchLink = async (): Promise<string | null> =>
  withoutOverrides(window.location.pathname + window.location.search)

export const listenForLinks = (listener: LinkListener): (() => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
