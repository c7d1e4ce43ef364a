import { FREE_PLACE, see, SHIRT } from './checkoutSteps'
import { button, press } from './locators'
import { expect, test } from './members'

test.use({ build: 'dist/plain-build' })

test('a build without the test flag takes no card, and gives free places', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: SHIRT })
  await see(page, '€25.00')
  await press(page, 'Join the challenge', 'Pay by card')
  await see(page, 'Cards cannot be taken')
  await expect(button(page, 'Pay').last()).toBeDisabled()

  await start({ member: 'full', path: FREE_PLACE })
  await press(page, 'Join the challenge', 'Confirm my place')
  await see(page, 'Your place is booked!')
  const orders = (await services.requests()).filter(({ path }) => path === '/payments/order')
  expect(orders).toHaveLength(1)
})
