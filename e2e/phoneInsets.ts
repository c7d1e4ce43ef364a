import type { Page } from '@playwright/test'

/** The heights that the status bar and the navigation buttons of a phone cover. */
const insets = {
  ios: { top: 47, bottom: 34 },
  android: { top: 24, bottom: 48 },
}

export type PhoneSystem = keyof typeof insets

/** Gives the page a phone's insets. To be called before the page opens. */
export const giveInsets = async (page: Page, system: PhoneSystem) => {
  const { bottom, top } = insets[system]
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: { top, bottom } })
}
