import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { choose, fill, MARATHON, NIGHT_RUN, see, SHIRT } from './checkoutSteps'
import { button, pick, press } from './locators'
import { expect, test } from './members'

// Each of these tests goes through a whole purchase.
test.slow()

const THANKS = 'Thank you for your order!'

const bodiesOf = async (services: LocalServices, method: string, path: RegExp) =>
  (await services.requests())
    .filter(request => request.method === method && path.test(request.path))
    .map(({ body }) => body)
const ordersOf = (services: LocalServices) => bodiesOf(services, 'POST', /^\/payments\/order/)

const applyCode = async (page: Page, code: string) => {
  await fill(page, { 'Promo code': code })
  await press(page, 'Apply')
}

const giveAddress = async (page: Page) => {
  await press(page, 'Enter my address')
  await expect(button(page, 'Save the address').last()).toBeDisabled()
  await fill(page, { Phone: '0600', Street: '3 rue Haute', City: 'Vienne', Postcode: '38200' })
  await press(page, 'Save the address')
}

test('Ann pays half of a pack, once', async ({ page, services, start }) => {
  const logged: string[] = []
  page.on('console', message => logged.push(message.text()))
  await start({ consent: { braze: true, mixpanel: true }, member: 'full', path: MARATHON })
  await see(page, 'From €15.00')
  await press(page, 'Join the challenge')
  await choose(page, 'Marathon pack')
  await press(page, 'Continue', 'Pay by card')
  await see(page, 'Please make your choice first.')
  await pick(page, { 'Shirt size': 'L' })
  await press(page, 'Pay by card', 'Add a promo code')
  for (const code of ['half', 'half', 'HALF']) {
    await fill(page, { 'Promo code': code })
    await page.keyboard.press('Enter')
    if (code === 'half') await see(page, 'This code could not be applied.')
  }
  await see(page, 'Total €17.50')
  await see(page, 'Test payment: no card is charged')
  await expect(button(page, 'Pay').last()).toBeDisabled()
  await choose(page, 'Test card that pays')
  await button(page, 'Pay')
    .last()
    .evaluate((pay: HTMLElement) => [pay.click(), pay.click()])
  await see(page, 'You are registered')
  await see(page, THANKS)
  await press(page, "Let's go")
  await expect(page.getByText(THANKS)).toBeHidden()

  expect(await ordersOf(services)).toMatchObject([
    {
      couponCodeId: idOf('8', 1),
      items: { tshirt: { size: 'L' } },
      shipping: { postalCode: '69002' },
    },
  ])
  expect(await services.get('/dev/charges')).toMatchObject([{ amount: 1750 }])
  expect(await bodiesOf(services, 'PUT', /^\/payments/)).toEqual([{ paymentStatus: 'succeeded' }])
  expect(await bodiesOf(services, 'POST', /\/challenges$/)).toHaveLength(1)
  expect(await bodiesOf(services, 'GET', /\/products$/)).toHaveLength(1)

  const events = async () => {
    const { analytics, engagement } = await services.received()
    return [
      ...analytics.flatMap(({ properties }) => properties.paymentStep ?? []),
      ...engagement.map(({ name }) => name).filter(name => name.startsWith('action_challenge')),
    ]
  }
  await expect
    .poll(events, { timeout: 30_000 })
    .toEqual([
      'addToCart',
      'orderInfo',
      'orderInfo',
      'paymentCompleted',
      'action_challenge_entered',
    ])
  expect(JSON.stringify([logged, await services.received()])).not.toMatch(/_secret_|Pêcheurs/)
})

test('Ben’s address and answers reach the order and his profile', async ({
  members,
  page,
  services,
  start,
}) => {
  const { id, token } = members.ready!
  const gears = { shoes: { size: '43' }, tshirt: { cut: 'slim' } }
  await services.send('PATCH', `/dev/records/users/${id}`, { gears })
  await start({ member: 'ready', path: MARATHON })
  await see(page, 'From €15.00')
  await press(page, 'Join the challenge')
  await choose(page, 'Light pack')
  await press(page, 'Continue')
  await pick(page, { 'Shirt size': 'S' })
  await press(page, 'Pay by card', 'Add a promo code')
  await applyCode(page, 'HALF')
  await see(page, 'Total €7.50')
  await press(page, 'Back', 'Back')
  await choose(page, 'Collector pack')
  await press(page, 'Continue')
  await pick(page, { 'Shirt size': 'XL' })
  await pick(page, { 'Sleeve length': '60 cm' })
  await press(page, 'Pay by card')
  await see(page, 'Total €55.00')
  await giveAddress(page)
  await press(page, 'Add a promo code')
  await applyCode(page, 'FREE')
  await press(page, 'Pay')
  await see(page, THANKS)

  const tshirt = { size: 'XL', sleeves: '60 cm' }
  const shipping = { name: 'Ben Ortiz', city: 'Vienne', country: 'FR' }
  const orders = await ordersOf(services)
  expect(orders).toMatchObject([{ items: { tshirt }, shipping }])
  expect(orders[0]).not.toHaveProperty('paymentMethodId')
  expect(await services.get('/dev/charges')).toEqual([])
  expect(await services.get(`/users/users/${id}`, token)).toMatchObject({
    gears: { shoes: gears.shoes, tshirt: { ...gears.tshirt, ...tshirt } },
    locations: { city: 'Lyon', shipping, timezone: expect.any(String) },
  })
})

test('Eve races for Brazil, and needs a tax number', async ({ page, services, start }) => {
  await start({ member: 'plain', path: NIGHT_RUN })
  await page.getByRole('button', { name: /race/i }).click()
  await pick(page, { Gender: 'Woman' })
  await fill(page, { DD: '03', MM: '04', YYYY: '1990' })
  await pick(page, { Country: '🇧🇷 Brazil' })
  await press(page, 'Confirm')
  await see(page, 'Price: €19.90')
  await press(page, 'Pay by card')
  await giveAddress(page)
  await choose(page, 'Test card that pays')
  await expect(button(page, 'Pay').last()).toBeDisabled()
  await fill(page, { 'Tax number': '123' })
  await press(page, 'Pay')
  await see(page, 'This number does not have the right form.')
  await fill(page, { 'Tax number': '123.456.789-09' })
  await press(page, 'Pay')
  await see(page, THANKS)
  expect(await ordersOf(services)).toMatchObject([{ taxIds: { br_cpf: '123.456.789-09' } }])
})

test('a charge outlives a reload', async ({ page, services, start }) => {
  await start({ member: 'full', path: SHIRT })
  await services.arm('/payments/order', { method: 'PUT', status: 500 })
  await see(page, '€25.00')
  await press(page, 'Join the challenge', 'Pay by card')
  await choose(page, 'Test card that pays')
  await press(page, 'Pay')
  await see(page, 'Your card has been charged')
  await page.reload()
  await see(page, 'You are registered')
  expect(await ordersOf(services)).toHaveLength(1)
  expect(await services.get('/dev/charges')).toHaveLength(1)
})

test('a charge leads to the registration after the next start, wherever that begins', async ({
  application,
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: SHIRT })
  await services.arm('/card-simulator/confirm', { cut: true })
  await services.arm('/card-simulator/status', { status: 500 })
  await see(page, '€25.00')
  await press(page, 'Join the challenge', 'Pay by card')
  await choose(page, 'Test card that pays')
  await press(page, 'Pay')
  await see(page, 'We do not know yet whether your card has been charged')
  await page.goto(application)
  const registrations = () => bodiesOf(services, 'POST', /\/challenges$/)
  await expect.poll(registrations).toEqual([{ challenge: idOf('d', 9), restart: false }])
  expect(await services.get('/dev/charges')).toHaveLength(1)
})

test('the refusal of a card leaves "Pay" in view', async ({ page, start }) => {
  await start({ member: 'full', path: SHIRT })
  await see(page, '€25.00')
  await press(page, 'Join the challenge', 'Pay by card')
  const pay = button(page, 'Pay').last()
  // Playwright's own clicks would scroll to the pressed element.
  for (const pressed of [page.getByRole('radio', { name: 'Test card that is declined' }), pay]) {
    await expect(pressed).toBeEnabled()
    await pressed.evaluate((element: HTMLElement) => element.click())
  }
  await see(page, 'Your card was not accepted.')
  await expect(pay).toBeInViewport({ ratio: 1 })
})
