import type { Page } from '@playwright/test'
import { button, press } from './locators'
import { expect, home, test } from './members'
import { giveInsets } from './phoneInsets'
import { pageOf, RIVER } from './raceSteps'

for (const system of ['ios', 'android'] as const) {
  test(`the bars of an ${system} phone cover no text or button`, async ({ page, start }) => {
    await giveInsets(page, system)
    await start({ member: 'full', path: `?os=${system}` })
    await home(page).waitFor()
    for (const tab of await page.getByRole('tab').all()) {
      await tab.click()
      await expect(page.getByRole('heading').filter({ visible: true }).first()).toBeVisible()
      await expectNothingCovered(page)
    }

    await home(page).click()
    await press(page, 'Add an activity')
    // Waits until the pop-up has arrived.
    await button(page, 'Close').last().click({ trial: true })
    await expectNothingCovered(page)

    await start({ member: 'full', path: `${pageOf(RIVER)}&os=${system}` })
    await press(page, 'Share my race', 'Share this picture')
    await button(page, 'Other').click({ trial: true })
    await expectNothingCovered(page)
  })
}

const expectNothingCovered = async (page: Page) =>
  expect.soft(await page.evaluate(findCovered)).toEqual([])

/**
 * Runs in the page. Returns the visible texts and buttons within the insets. The large area around
 * a pop-up, which closes it, may reach into them.
 */
const findCovered = () => {
  const probe = document.body.appendChild(document.createElement('div'))
  probe.style.paddingTop = 'env(safe-area-inset-top)'
  probe.style.paddingBottom = 'env(safe-area-inset-bottom)'
  const { paddingBottom, paddingTop } = getComputedStyle(probe)
  const strips = [
    [0, parseFloat(paddingTop)],
    [innerHeight - parseFloat(paddingBottom), innerHeight],
  ] as const
  probe.remove()
  if (strips.some(([top, bottom]) => top === bottom)) throw Error('The page has no insets')

  // Texts that let presses through are found too.
  const sheet = document.head.appendChild(document.createElement('style'))
  sheet.textContent = '* { pointer-events: auto !important }'
  const isCovered = (element: Element, { bottom, height, left, right, top }: DOMRect) =>
    height < 100 &&
    strips.some(([from, to]) => {
      const [first, last] = [Math.max(top, from), Math.min(bottom, to)]
      if (last - first < 1) return false
      const hit = document.elementFromPoint((left + right) / 2, (first + last) / 2)
      return element.contains(hit)
    })
  const covered = [...document.querySelectorAll('body *')].filter(element => {
    if (element.matches('button, input, select, [role=button], [role=tab]')) {
      return isCovered(element, element.getBoundingClientRect())
    }
    const texts = [...element.childNodes].filter(
      node => node.nodeType === Node.TEXT_NODE && node.nodeValue?.trim(),
    )
    return texts.some(text => {
      const range = document.createRange()
      range.selectNode(text)
      return [...range.getClientRects()].some(rect => isCovered(element, rect))
    })
  })
  sheet.remove()
  return covered.map(element => element.ariaLabel || element.textContent)
}
