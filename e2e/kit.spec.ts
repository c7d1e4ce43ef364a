import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'
import type { SimulatedDevice } from './simulatedDevice'

declare const device: SimulatedDevice

test.use({ hasTouch: true })

test.describe('modals', () => {
  test.beforeEach(async ({ application, page }) => {
    await page.goto(`${application}/?gallery=modals`)
  })

  const open = async (page: Page, name: string) => {
    await page.getByRole('button', { name, exact: true }).click()
    const modal = page.getByRole('dialog')
    await expect(modal).toBeVisible()
    await settle(modal.getByTestId('modal-content'))
    return modal
  }

  const besides = (page: Page) => page.mouse.click(10, 420)

  for (const [name, close] of Object.entries<(page: Page) => Promise<unknown>>({
    'a click beside it': besides,
    'a tap beside it': page => page.touchscreen.tap(10, 420),
    Escape: page => page.keyboard.press('Escape'),
    'the mouse': page => drag(page, [200, 700], [205, 830]),
    'a finger': page => swipe(page, [200, 700], [205, 830]),
    'its cross': page => page.getByRole('button', { name: 'Close' }).click(),
    'its cross, by keyboard': async page => {
      await page.keyboard.press('Tab')
      await page.keyboard.press('Enter')
    },
  })) {
    test(`close by ${name}`, async ({ page }) => {
      const modal = await open(page, 'Bottom')
      await close(page)
      await expect(modal).toHaveCount(0)
      // Focus returns to the button that opened the modal.
      await expect(page.getByRole('button', { name: 'Bottom' })).toBeFocused()
    })
  }

  test('a double click opens one, and does not close it', async ({ page }) => {
    for (const name of ['Bottom', 'Steps']) {
      await page.getByRole('button', { name, exact: true }).dblclick()
      await page.waitForTimeout(500)
      await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
      await expect(page.getByRole('dialog')).toHaveCount(0)
    }
  })

  test('one that is not closable gives way only to its cross', async ({ page }) => {
    const modal = await open(page, 'Not closable')
    await besides(page)
    await page.keyboard.press('Escape')
    await swipe(page, [200, 700], [205, 830])
    await page.waitForTimeout(500)
    await expect(modal).toBeVisible()
    await page.getByRole('button', { name: 'Close' }).click()
    await expect(modal).toHaveCount(0)
  })

  test('a list inside scrolls under the finger, and the modal stays', async ({ page }) => {
    const modal = await open(page, 'Steps')
    await page.getByRole('button', { name: 'Next step' }).click()
    const list = modal.getByText('Line 1 of').locator('../..')
    const scrolledBy = () => list.evaluate(({ scrollTop }) => scrollTop)
    await swipe(page, [200, 700], [200, 200])
    await expect.poll(scrolledBy).toBeGreaterThan(300)
    await swipe(page, [200, 200], [200, 800])
    await expect.poll(scrolledBy).toBeLessThan(300)
    await page.waitForTimeout(500)
    await expect(modal).toBeVisible()
  })

  test('an action sheet ends with a way out', async ({ page }) => {
    const modal = await open(page, 'Action sheet')
    await page.getByRole('button', { name: 'Cancel' }).tap()
    await expect(modal).toHaveCount(0)
  })

  test('an open one follows the size of the window', async ({ page }) => {
    const modal = await open(page, 'Steps')
    await page.getByRole('button', { name: 'Next step' }).click()
    const content = modal.getByTestId('modal-content')
    for (const [width, height] of [
      [320, 568],
      [400, 1000],
    ] as const) {
      await page.setViewportSize({ width, height })
      await expect
        .poll(async () => {
          const box = await content.boundingBox()
          return box && [box.width, box.height].map(Math.round)
        })
        .toEqual([width * 0.9, Math.round(height * 0.85)])
    }
  })

  test("an open one keeps its size when a phone's browser opens the keyboard", async ({ page }) => {
    const modal = await open(page, 'Steps')
    await page.getByRole('button', { name: 'Next step' }).click()
    const content = modal.getByTestId('modal-content')
    const before = await content.boundingBox()
    // The keyboard covers the page, and makes only the visual viewport smaller.
    await page.evaluate(() => {
      Object.defineProperty(visualViewport, 'height', { value: 400 })
      visualViewport!.dispatchEvent(new Event('resize'))
    })
    await page.waitForTimeout(200)
    expect(await content.boundingBox()).toEqual(before)
  })
})

test('a short message stays in view when the window becomes lower', async ({
  application,
  page,
}) => {
  await page.goto(`${application}/?gallery=short-messages`)
  await page.getByRole('button', { name: 'Show one' }).click()
  const message = page.getByRole('status')
  await settle(message)
  await page.setViewportSize({ width: 390, height: 500 })
  await expect(message).toBeInViewport({ ratio: 1 })
})

test.describe('fields', () => {
  test('a password can be shown before and after it is typed', async ({ application, page }) => {
    await page.goto(`${application}/?gallery=form-fields`)
    const password = page.getByRole('textbox', { name: 'Password' }).first()
    const eye = page.getByRole('button', { name: 'Password' }).first()
    await password.fill('')
    await eye.click()
    await expect(password).toBeFocused()
    await page.keyboard.type('open sesame')
    await expect(password).not.toHaveAttribute('type', 'password')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Space')
    await expect(password).toHaveAttribute('type', 'password')
    await expect(password).toHaveValue('open sesame')
  })

  test('a tap anywhere in a field starts the typing, but not in a disabled one', async ({
    application,
    page,
  }) => {
    await page.goto(`${application}/?gallery=form-fields`)
    const field = page.getByRole('textbox', { name: 'First name' }).first()
    const { x, y } = (await field.boundingBox())!
    await page.touchscreen.tap(x - 8, y + 2)
    await expect(field).toBeFocused()
    await expect(page.getByRole('textbox', { name: 'E-mail' }).first()).not.toBeEditable()
  })

  test('the mouse places the caret and selects, and keeps the focus beside the text', async ({
    application,
    page,
  }) => {
    await page.goto(`${application}/?gallery=form-fields`)
    const field = page.getByRole('textbox', { name: 'First name' }).first()
    await field.fill('Ann Catherine Lee')
    const { height, x, y } = (await field.boundingBox())!
    const middle = y + height / 2
    const selection = () =>
      field.evaluate(element => {
        const { selectionEnd, selectionStart, value } = element as HTMLInputElement
        return [value.slice(0, selectionStart!), value.slice(selectionStart!, selectionEnd!)]
      })
    await page.mouse.click(x + 1, middle)
    expect(await selection()).toEqual(['', ''])
    await page.mouse.dblclick(x + 5, middle)
    expect(await selection()).toEqual(['', expect.stringMatching(/^Ann ?$/)])
    await page.mouse.move(x + 200, middle)
    await page.mouse.down()
    await page.mouse.move(x + 1, middle, { steps: 3 })
    await page.mouse.up()
    expect(await selection()).toEqual(['', 'Ann Catherine Lee'])

    await field.evaluate(input => input.addEventListener('blur', () => input.remove()))
    await page.mouse.click(x - 8, y + 2)
    await expect(field).toBeFocused()
  })

  test('a choice is made by mouse and by keyboard', async ({ application, page }) => {
    await page.goto(`${application}/?gallery=picker-fields`)
    const [city, all] = [0, 3].map(position => page.getByRole('combobox').nth(position))
    await city!.selectOption('Lyon')
    await expect(city!.locator('..')).toContainText('Lyon')
    await city!.focus()
    await page.keyboard.press('ArrowDown')
    await expect(city!.locator('..')).toContainText('Lille')

    // The placeholder is a choice too, and the only one besides the cities.
    await expect(all!.locator('option')).toHaveCount(4)
    await all!.selectOption('Lille')
    await all!.selectOption('All cities')
    await expect(all!.locator('..')).toContainText('All cities')
  })

  test('a wrong choice is marked while the list is closed', async ({ application, page }) => {
    await page.goto(`${application}/?gallery=picker-fields`)
    const wrong = page.getByRole('combobox').nth(4)
    const border = wrong.locator('..')
    await expect(border).toHaveCSS('border-color', 'rgb(242, 73, 73)')
    await wrong.focus()
    await expect(border).not.toHaveCSS('border-color', 'rgb(242, 73, 73)')
    await wrong.blur()
    await expect(border).toHaveCSS('border-color', 'rgb(242, 73, 73)')
  })
})

test('an article shows whole, opens links outside and reaches nothing of the application', async ({
  application,
  context,
  page,
  services,
}) => {
  await services.arm('/assets/samples/finish.png', { delay: 4000 })
  await page.goto(`${application}/?gallery=html-view`)
  const view = page.locator('iframe[title="Article"]')
  const article = view.contentFrame()
  await expect(article.getByText('See you at the start.')).toBeVisible()
  await expect(async () => {
    const height = await article.locator('html').evaluate(root => root.clientHeight)
    expect((await view.boundingBox())!.height).toBeCloseTo(height, 0)
    expect(height).toBeGreaterThan(800)
  }).toPass()
  await expect(article.frameLocator('iframe').locator('img')).toBeVisible()

  await page.setViewportSize({ width: 390, height: 600 })
  const needs = article.getByRole('heading', { name: 'What you need' })
  await expect(needs).not.toBeInViewport()
  await article.getByRole('link', { name: 'what you need' }).click()
  await expect(needs).toBeInViewport()

  const outside = context.waitForEvent('page')
  await article.getByRole('link', { name: 'the whole plan' }).click()
  expect((await outside).url()).toContain('/samples/plan')
  expect(context.pages()).toHaveLength(2)
  await expect(view).toBeVisible()

  for (const secret of ['localStorage.length', 'parent.document.title', 'top.location.href']) {
    await expect(
      article.locator('html').evaluate((_, script) => eval(script), secret),
    ).rejects.toThrow()
  }

  // The view shrinks to a shorter text.
  const button = page.getByRole('button', { name: 'Shorter text' })
  await button.scrollIntoViewIfNeeded()
  await button.click()
  const heightOfView = async () => (await view.boundingBox())!.height
  await expect.poll(heightOfView).toBeLessThan(100)

  // Content that is as tall as the frame must not make it grow for ever.
  await article.locator('body').evaluate(body => {
    body.insertAdjacentHTML('beforeend', '<div style="height: 100vh">Full height</div>')
  })
  await expect.poll(heightOfView).toBeGreaterThan(100)
  await page.waitForTimeout(1000)
  expect(await heightOfView()).toBeLessThan(1000)
})

test('a picture that cannot be loaded is not asked for again and again', async ({
  application,
  page,
}) => {
  let requests = 0
  page.on('request', request => {
    if (request.url().endsWith('/samples/missing')) requests += 1
  })
  await page.goto(`${application}/?gallery=images`)
  await expect.poll(() => requests).toBeGreaterThan(0)
  await page.waitForTimeout(1000)
  expect(requests).toBeLessThan(5)
})

test('a picked photo is scaled, and backing out says so', async ({ application, page }) => {
  await page.goto(`${application}/?gallery=image-picker&os=android`)
  const choose = async () => {
    const dialog = page.waitForEvent('filechooser')
    await page.getByRole('button', { name: 'Photo library' }).click()
    return dialog
  }
  const photo = await page.screenshot({ type: 'jpeg' })
  await (await choose()).setFiles({ name: 'start.jpeg', mimeType: 'image/jpeg', buffer: photo })
  await expect(page.getByText('start.jpeg, image/jpeg')).toBeVisible()
  const height = await page.evaluate(async () => {
    const picture = document.querySelector<HTMLImageElement>('img[src^="blob:"]')!
    await picture.decode()
    return picture.naturalHeight
  })
  expect(height).toBe(800)

  await page.evaluate(() => device.setAndroidPermission('android.permission.CAMERA', 'denied'))
  await page.getByRole('button', { name: 'Camera' }).click()
  await expect(page.getByText('Not allowed')).toBeVisible()
})

type Point = [x: number, y: number]

const drag = async (page: Page, from: Point, to: Point) => {
  await page.mouse.move(...from)
  await page.mouse.down()
  await page.mouse.move(...to, { steps: 10 })
  await page.mouse.up()
}

const swipe = async (page: Page, from: Point, to: Point) => {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y]) => ({ x, y })),
    })
  await touch('touchStart', [from])
  for (let step = 1; step <= 10; step++) {
    const at = (index: 0 | 1) => from[index] + ((to[index] - from[index]) * step) / 10
    await touch('touchMove', [[at(0), at(1)]])
  }
  await touch('touchEnd', [])
}

/** Waits until the element has stopped moving. */
const settle = async (moving: Locator) => {
  let before: number | undefined
  await expect(async () => {
    const { y } = (await moving.boundingBox())!
    const hasStopped = y === before
    before = y
    expect(hasStopped).toBe(true)
  }).toPass({ intervals: [100] })
}
