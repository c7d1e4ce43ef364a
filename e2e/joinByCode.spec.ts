import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import { enterCode, groupsOnServer, JOIN, joinError } from './joinSteps'
import { button, picker, pick, expectRoute } from './locators'
import { countLoads, expect, heading, home, openLink, test } from './members'

declare const store: { dispatch: (action: object) => void }

const edition = 'marvo'
const NEWSLETTER = 'onBoardingNewsletterScreen'
const paused = (page: Page) => page.getByRole('heading', { name: /is paused/ })

const openedBy = async (page: Page, name: string) => {
  const opening = page.waitForEvent('popup')
  await button(page, name).click()
  const web = await opening
  await web.waitForURL(/group-id/)
  return web
}

test('a visitor comes through code, web sign-up and levels to the onboarding', async ({
  page,
  services,
  start,
}) => {
  await start({ edition })
  await button(page, 'CREATE AN ACCOUNT').click()
  await enterCode(page, 'ALDER')
  await expect(heading(page, 'Is Alder Group your company?')).toBeVisible()
  const web = await openedBy(page, 'YES')
  await web.getByLabel('First name').fill('Una')
  await web.getByLabel('Last name').fill('Hart')
  await web.getByLabel('E-mail').fill('una@alder.example')
  await web.getByRole('button', { name: 'Create the account' }).click()

  await expect(picker(page, 'Office')).toBeDisabled()
  await pick(page, { Country: 'Alder France', Office: 'Nantes Office' })
  await button(page, 'CONTINUE').click()
  await services.arm(JOIN, { status: 400 })
  await button(page, 'CONFIRM').click()
  await expect(joinError(page)).toBeVisible()

  await services.forgetRequests()
  await button(page, 'CONFIRM').click()
  await expectRoute(page, NEWSLETTER)
  await expect(page.locator('select')).toHaveCount(0)
  expect((await countLoads(services)).member).toBe(1)
  expect((await services.requests()).filter(({ path }) => path.startsWith(JOIN))).toHaveLength(1)
  const member = JSON.parse((await page.evaluate(() => localStorage.getItem('CREDENTIALS')))!)
  expect(await groupsOnServer(services, member)).toEqual(['Nantes Office'])
})

test('a signed-in member joins by code, and gets the tabs after the onboarding', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ edition, member: 'new' })
  await enterCode(page, 'PAUSED')
  await button(page, 'YES').click()
  await expect(paused(page)).toBeVisible()
  await button(page, 'CLOSE').click()

  await enterCode(page, 'BIRCH')
  await expect(button(page, 'YES')).toBeVisible()
  await services.arm('/groups/groups', { status: 500 })
  await button(page, 'YES').click()
  await expect(joinError(page)).toBeVisible()
  await button(page, 'YES').click()
  await pick(page, { Region: 'North', Site: 'Lille Plant', Crew: 'Day Shift' })
  await expect(button(page, 'CONTINUE')).toBeEnabled()

  await services.arm(`/groups/groups?childOf=${idOf('b', 72)}`, { delay: 'forever' })
  await pick(page, { Region: 'South' })
  await expect(button(page, 'CONTINUE')).toBeDisabled()
  await expect(picker(page, 'Site')).toBeDisabled()
  await expect(picker(page, 'Crew')).toBeDisabled()
  await expect(page.getByText('Day Shift')).toHaveCount(0)

  await pick(page, { Region: 'North', Site: 'Lille Plant', Crew: 'Night Shift' })
  await button(page, 'CONTINUE').click()
  await services.arm(`/users/users/${members.new!.id}?`, { status: 401 })
  await button(page, 'CONFIRM').click()
  await expectRoute(page, NEWSLETTER)
  expect(await groupsOnServer(services, members.new!)).toEqual(['Night Shift'])
  expect(page.context().pages()).toHaveLength(1)

  const metadata = { onboardedAtApp: '2024-03-01T08:00:00Z' }
  await page.evaluate(
    held => store.dispatch({ type: 'UPDATE_USER_META_SUCCESS', metadata: held }),
    metadata,
  )
  await expect(home(page)).toBeVisible()
})

test('a company without groups is joined itself, also when the answer is lost', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ edition, member: 'new' })
  await enterCode(page, 'SOLO')
  await services.arm(JOIN, { delay: 1000, status: 400 })
  await button(page, 'YES').click()
  await expect(button(page, 'NO')).toBeDisabled()
  await page.goBack()
  await expect(joinError(page)).toBeVisible()
  await expect(heading(page, 'Is Solo Works your company?')).toBeVisible()
  await page.goBack()
  await enterCode(page, 'SOLO')
  // The browser may repeat a lost request by itself, so the repeats are lost too.
  await services.arm(JOIN, { lost: true, times: 9 })
  await button(page, 'YES').click()
  await expectRoute(page, NEWSLETTER)
  expect(await groupsOnServer(services, members.new!)).toEqual(['Solo Works'])
})

for (const code of ['SOLO', 'DEMO']) {
  test(`where the client wants a group, joining by ${code} opens the tabs`, async ({
    page,
    services,
    start,
  }) => {
    const features = { context: { groupRestriction: true } }
    await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, { features })
    // Two screens redirect in turn, because the member has neither a team nor a company.
    await start({ edition, member: 'plain', path: 'onBoardingStack/joinSelectConfirmScreen' })
    await enterCode(page, code)
    await button(page, 'YES').click()
    if (code === 'DEMO') {
      await pick(page, { Team: 'Hill Walkers' })
      await button(page, 'CONTINUE').click()
      await button(page, 'CONFIRM').click()
    }
    await expect(home(page)).toBeVisible()
  })
}

test('a member whose tabs are open goes from the code to the group form', async ({
  page,
  start,
}) => {
  await start({ edition, member: 'plain' })
  await expect(home(page)).toBeVisible()
  await openLink(page, 'joinRootGroupConfirmScreen')
  await enterCode(page, 'DEMO')
  await button(page, 'YES').click()
  await expectRoute(page, 'onBoardingSelectGroupScreen')
  await button(page, 'Back').click()
  await expect(home(page)).toBeVisible()
})

test('an unknown code and a paused company say so, and leave no trace', async ({ page, start }) => {
  await start({ edition, path: 'joinRootGroupErrorScreen' })
  await button(page, 'TRY AGAIN').click()
  await enterCode(page, 'alder ')
  await button(page, 'TRY AGAIN').click()
  await expect(page.getByRole('textbox', { name: 'Company code' })).toHaveValue('alder ')

  await enterCode(page, 'PAUSED')
  await button(page, 'YES').click()
  await expect(paused(page)).toBeVisible()
  await button(page, 'CLOSE').click()
  await button(page, 'CREATE AN ACCOUNT').click()
  await enterCode(page, 'SOLO')
  expect((await openedBy(page, 'YES')).url()).toContain(`group-id=${idOf('b', 3)}`)
  await button(page, 'NO').click()
  await button(page, 'Back').click()
  await expect(button(page, 'CREATE AN ACCOUNT')).toBeVisible()
})

test('the search leads to the web login, whatever earlier texts answer', async ({
  page,
  start,
}) => {
  await start({ edition })
  await button(page, 'LOG IN').click()
  const field = page.getByRole('textbox', { name: 'Company name' })
  await field.fill('pau')
  await button(page, 'Paused Works').click()
  await button(page, 'CONTINUE').click()
  await expect(paused(page)).toBeVisible()
  await button(page, 'CLOSE').click()

  await button(page, 'LOG IN').click()
  const held = new Promise<() => Promise<void>>(resolve =>
    page.route(/search=works/, route => resolve(() => route.continue())),
  )
  await field.fill('works')
  const release = await held
  await field.fill(' alder ')
  await expect(button(page, 'Alder Group')).toBeVisible()
  const late = page.waitForEvent('requestfinished', request => /search=works/.test(request.url()))
  await release()
  await late
  await expect(button(page, 'CONTINUE')).toBeDisabled()
  await button(page, 'Alder Group').click()
  await expect(field).toHaveValue('Alder Group')
  expect((await openedBy(page, 'CONTINUE')).url()).toMatch(`group-id=${idOf('b', 2)}`)
})
