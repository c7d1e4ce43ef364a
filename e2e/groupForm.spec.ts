import { idOf } from '../local-services/data/sample'
import { holdRequests } from './fixtures'
import { groupsOnServer, JOIN, joinError, onServer } from './joinSteps'
import { button, picker, pick, expectRoute } from './locators'
import { expect, home, openLink, test } from './members'

const SELECT = 'onBoardingTeamStack/onBoardingSelectGroupScreen'
const PARENT = 'Company or club'

test('a first join opens the next screen over the one set of tabs', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ member: 'plain' })
  await expect(home(page)).toBeVisible()
  await openLink(page, `${SELECT}?navigateFrom=tabMoreScreen&nextScreen=generalLeaderboardScreen`)
  const crew = { Region: 'North', Site: 'Lille Plant', Crew: 'Day Shift' }
  await pick(page, { [PARENT]: 'Birch Industries', ...crew })
  await services.arm(`/groups/groups?childOf=${idOf('b', 72)}`, { delay: 'forever' })
  await pick(page, { Region: 'South' })
  await expect(button(page, 'CONFIRM')).toBeDisabled()
  await expect(picker(page, 'Crew')).toBeDisabled()
  await expect(page.getByText('Day Shift')).toHaveCount(0)

  await pick(page, crew)
  await services.arm(JOIN, { status: 400 })
  await button(page, 'CONFIRM').click()
  await expect(joinError(page)).toBeVisible()
  await button(page, 'CONFIRM').click()
  await expectRoute(page, 'generalLeaderboardScreen')
  expect(await groupsOnServer(services, members.plain!)).toEqual(['Day Shift'])
  await button(page, 'Back').click()
  await expect(home(page)).toBeVisible()
  await expect(page.getByRole('tablist', { includeHidden: true })).toHaveCount(1)
})

test('a company with lite features changes the tabs, also when the reload fails at first', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ edition: 'marvo', member: 'plain', path: `${SELECT}?nextScreen=tabTeamScreen` })
  await pick(page, { [PARENT]: 'Light Club', Team: 'Morning Light' })
  await services.arm(`/users/users/${members.plain!.id}?`, { status: 500 })
  await button(page, 'CONFIRM').click()
  await expect(page).toHaveURL(/tabTeamScreen\/generalLeaderboardScreen/)
  await button(page, 'Back').click()
  await expect(page.getByRole('tab', { name: 'Ranking' })).toBeVisible()
  await expect(joinError(page)).toHaveCount(0)
})

test('a change of group leaves the member in exactly one', async ({
  members,
  page,
  services,
  start,
}) => {
  await services.arm('/groups/groups/parents', { delay: 300, status: 500 })
  await start({ edition: 'brask', member: 'full', path: 'changeGroupScreen' })
  await expect(button(page, 'CONFIRM')).toBeDisabled()
  await button(page, 'Try again').click()
  await pick(page, { Team: 'Hill Walkers' })
  await expect(picker(page, PARENT)).toHaveCount(0)

  await services.arm(JOIN, { status: 400 })
  await button(page, 'CONFIRM').click()
  await expect(joinError(page)).toBeVisible()
  expect(await groupsOnServer(services, members.full!)).toEqual(['Harbour Runners'])
  await services.arm(JOIN, { lost: true, times: 9 })
  await button(page, 'CONFIRM').click()
  await expect(home(page)).toBeVisible()
  expect(await groupsOnServer(services, members.full!)).toEqual(['Hill Walkers'])
})

test('a member two levels down changes within the company, or beyond where that is allowed', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ member: 'keen' })
  await expect(home(page)).toBeVisible()
  await openLink(page, `profileScreen?userId=${members.full!.id}`)
  await expectRoute(page, 'profileScreen')
  await openLink(page, 'changeGroupScreen')
  await pick(page, { Country: 'Alder Britain', Office: 'Leeds Office' })
  const release = await holdRequests(page, new RegExp(JOIN))
  await button(page, 'CONFIRM').click()
  await expect(button(page, 'Back')).toBeDisabled()
  for (const steps of [-1, -2]) {
    await page.evaluate(async each => {
      const left = new Promise(resolve => addEventListener('popstate', resolve, { once: true }))
      history.go(each)
      await left
    }, steps)
    await expectRoute(page, 'changeGroupScreen')
  }
  release()
  await expect(home(page)).toBeVisible()
  await expect(page.getByRole('tablist', { includeHidden: true })).toHaveCount(1)
  expect(await groupsOnServer(services, members.keen!)).toEqual(['Leeds Office'])

  const features = { context: { userCanChangeParentGroup: true } }
  await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, { features })
  await start({ member: 'keen', path: 'changeGroupScreen' })
  await pick(page, { [PARENT]: 'Solo Works' })
  await button(page, 'CONFIRM').click()
  await expect(home(page)).toBeVisible()
  expect(await groupsOnServer(services, members.keen!)).toEqual(['Solo Works'])
})

test('a member without names enters them, and keeps them after a refusal', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ member: 'alone' })
  await page.getByRole('tab', { name: 'More' }).click()
  await openLink(page, 'missingUserInfoScreen')
  await page.getByLabel('First name').fill('Una')
  await expect(button(page, 'Next')).toBeDisabled()
  await page.getByLabel('Last name').fill('Hart')
  await services.arm('/core/v3/users', { method: 'PUT', status: 500 })
  // On a phone, a press on a button leaves the focus in the field, and the keyboard open.
  await button(page, 'Next').dispatchEvent('click')
  await expect(page.getByLabel('Last name')).not.toBeFocused()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await button(page, 'Next').click()
  await expect(page).toHaveURL(/tabDashboardScreen/)
  expect(await onServer(services, members.alone!)).toMatchObject({
    first_name: 'Una',
    last_name: 'Hart',
  })
})

test('saving the names skips no onboarding', async ({ members, page, services, start }) => {
  await start({ member: 'new', path: 'missingUserInfoScreen' })
  await expect(page.getByLabel('First name')).toHaveValue('Cleo')
  await button(page, 'Next').click()
  await expect(page).toHaveURL(/onBoardingStack/)
  const { client } = await onServer(services, members.new!)
  expect(client?.information?.metadata?.onboardedAtApp).toBeUndefined()
})
