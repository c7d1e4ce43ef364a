import type { Page, Request } from '@playwright/test'
import { readCatalogue } from '../../local-services/catalogue'
import type { SampleScreen } from '../../src/start/testing/sampleScreens'
import type { Shot } from './contactSheets'
import { options } from './options'

// Global variables that a test build offers in the browser's console.
declare const screens: {
  has: (key: string) => boolean
  open: (key: string, params?: object) => void
  uncover: () => void
}
declare const store: { dispatch: (action: unknown) => Promise<unknown> }
declare const state: {
  saveGroupRegistrationInfos: (infos: { code: string }) => unknown
  validateCode: (code: string) => unknown
}

/** Goes from screen to screen inside the running application, which spares a start for each. */
export const createCamera = (page: Page) => {
  const shots: Shot[] = []
  const underWay = new Set<Request>()
  let lastRequestAt = 0
  page.on('request', request => underWay.add(request))
  const forget = (request: Request) => {
    underWay.delete(request)
    lastRequestAt = Date.now()
  }
  page.on('requestfinished', forget)
  page.on('requestfailed', forget)

  /**
   * Waits until the page has stopped loading. After 8 seconds it is photographed as it is, because
   * the contact sheets are there to show such faults.
   */
  const untilStill = async () => {
    const end = Date.now() + 8000
    const isLoading = () =>
      [...underWay].some(request => request.resourceType() !== 'media') ||
      Date.now() - lastRequestAt < 250
    do {
      await page.waitForTimeout(150)
      await page.evaluate(() => new Promise(done => requestIdleCallback(done, { timeout: 1000 })))
    } while (isLoading() && Date.now() < end)
    underWay.clear()
  }

  const open = async (key: string, params?: object) => {
    await page.evaluate(target => screens.open(target.key, target.params), { key, params })
    await untilStill()
  }

  const take = async (title: string) => {
    await untilStill()
    shots.push({ title, picture: await page.screenshot({ style: strips }) })
  }

  return {
    shots,

    untilStarted: async () => {
      await page.waitForFunction(() => 'screens' in globalThis, null, { timeout: 60_000 })
      await untilStill()
    },

    /** Whether the edition has the screen, and shows it to this member. */
    reaches: ({ key }: SampleScreen) => page.evaluate(each => screens.has(each), key),

    shoot: async ({ code, from, key, params, presses, title }: SampleScreen) => {
      await page.evaluate(() => screens.uncover())
      if (code) await page.evaluate(enterCode, code)
      if (from) await open(from.key, from.params)
      await open(key, params)
      const dialog = page.getByRole('dialog').last()
      if (!presses) {
        // Some screens greet with a pop-up of their own.
        if (await dialog.isVisible()) {
          await take(`${title}, greeting`)
          await page.keyboard.press('Escape')
        }
        // Texts that come as HTML are shown a moment after they have loaded.
        if (await page.evaluate(showsHtml)) await page.waitForTimeout(1500)
        await take(title)
        if (await page.evaluate(scrollTo, 'end')) await take(`${title}, end`)
        await page.evaluate(scrollTo, 'top')
        return
      }
      for (const text of presses) {
        const button = page.getByRole('button', { name: translate(text) }).first()
        // Not every edition offers every pop-up.
        if (!(await button.isVisible())) return
        await button.click()
      }
      await page.waitForTimeout(500)
      await take(title)
      await page.keyboard.press('Escape')
    },
  }
}

/** Tints what a phone's status bar and navigation buttons cover, without hiding it. */
const strips = `
  html:has(#root)::before, html:has(#root)::after {
    background: rgba(255, 0, 110, 0.35);
    content: '';
    left: 0;
    pointer-events: none;
    position: fixed;
    right: 0;
    z-index: 2147483647;
  }
  html:has(#root)::before { height: env(safe-area-inset-top); top: 0 }
  html:has(#root)::after { bottom: 0; height: env(safe-area-inset-bottom) }`

const [english, wanted] = [readCatalogue('en'), readCatalogue(options.language)]

/** Returns a pattern for the texts whose English version is `text`, up to their first placeholder. */
const translate = (text: string) => {
  const wordsOf = (each = '') => each.split('{{')[0]!.trim().toLowerCase()
  const texts = Object.keys(english)
    .filter(key => wordsOf(english[key]) === text.toLowerCase())
    .map(key => wordsOf(wanted[key]).replace(/[^\p{L} ]/gu, '.'))
  return RegExp([text, ...texts].filter(Boolean).join('|'), 'i')
}

/** Runs in the page. Returns whether a frame with HTML is visible. */
const showsHtml = () => [...document.querySelectorAll('iframe')].some(frame => frame.offsetParent)

/** Runs in the page. Stores a company's code as if the member had entered it. */
const enterCode = async (code: string) => {
  await store.dispatch(state.saveGroupRegistrationInfos({ code }))
  await store.dispatch(state.validateCode(code))
}

/** Runs in the page. Scrolls the element in its middle, and returns whether it has moved. */
const scrollTo = (place: string) => {
  let element = document.elementFromPoint(innerWidth / 2, innerHeight * 0.6)
  for (; element; element = element.parentElement) {
    const scrolls = /auto|scroll/.test(getComputedStyle(element).overflowY)
    if (scrolls && element.scrollHeight > element.clientHeight + 40) {
      element.scrollTop = place === 'end' ? element.scrollHeight : 0
      return true
    }
  }
  return false
}
