import type { Locator, Page } from '@playwright/test'
import type { LocalServices } from '../../local-services/testServer'
import { expect } from '../fixtures'
import { bringToRest } from '../locators'

type Name = string | RegExp

/** The stages of a member's week. Each starts on a tab, or before the member is signed in. */
export type Road = Record<
  string,
  (member: Walker, page: Page, services: LocalServices) => Promise<void>
>

export type Walker = ReturnType<typeof walkerOn>

/** Returns what a member can do on the screen. Of controls with the same name, the last is on top. */
export const walkerOn = (page: Page) => {
  const button = (name: Name) => page.getByRole('button', { name, exact: true }).last()
  const find = (what: Name | Locator) =>
    typeof what === 'string' || what instanceof RegExp
      ? page.getByText(what).filter({ visible: true }).last()
      : what
  return {
    press: (name: Name) => button(name).click(),
    openTab: (name: string) => page.getByRole('tab', { name, exact: true }).click(),
    pull: () => button('Refresh').click(),
    type: (field: Name, text: string) => page.getByRole('textbox', { name: field }).fill(text),
    pick: (field: string, label: string) =>
      page.getByRole('combobox', { name: field }).selectOption({ label }),
    choose: (name: string) => page.getByRole('radio', { name }).click(),
    see: (what: Name | Locator) => expect(find(what)).toBeVisible(),
    seeButton: (name: Name) => expect(button(name)).toBeVisible(),

    /** Rows far down are rendered only once their list has been scrolled there. */
    scrollTo: (name: Name) =>
      expect(async () => {
        if (!(await button(name).count())) await page.evaluate(scrollOn)
        await button(name).waitFor({ timeout: 1000 })
        await bringToRest(button(name))
      }).toPass({ intervals: [50], timeout: 30_000 }),

    /** Presses a button that opens a web page, and acts in that page. */
    onTheWeb: async (name: Name, act: (web: Page) => Promise<void>) => {
      const [web] = await Promise.all([page.waitForEvent('popup'), button(name).click()])
      await act(web)
    },

    choosePhoto: async (file: string) => {
      const [chooser] = await Promise.all([
        page.waitForEvent('filechooser'),
        button('Choose from my photos').click(),
      ])
      await chooser.setFiles(file)
    },

    /** Something that happens outside the screen: on the phone or on the server. */
    meanwhile: async (happen: () => Promise<unknown>) => void (await happen()),
  }
}

/**
 * Runs in the page. Scrolls on, and from the end back to the top, because a list may have been left
 * below the row.
 */
const scrollOn = () => {
  let list = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement
  if (!list) return
  const isAtEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1
  list.scrollTop = isAtEnd ? 0 : list.scrollTop + 1500
}
