import { idOf } from '../local-services/data/sample'
import { countOf, pageOf, TAB, text, watchSharing } from './challengeSteps'
import { button } from './locators'
import { expect, heading, home, openLink, test } from './members'

const [LUCKY, LACES] = [13, 14]
const drawOf = (challenge: number) => `/instant-win/challenges/${idOf('d', challenge)}`
const afterIntro = { timeout: 20_000 }

test('Ann is greeted once, and a failed answer never calls her a loser', async ({
  page,
  services,
  start,
}) => {
  const shared = await watchSharing(page)
  await start({ member: 'full', path: pageOf(LACES) })
  await expect(text(page, 'You have won')).toBeVisible()
  await services.arm(`${drawOf(LACES)}/users`, { status: 500 })
  await button(page, 'See if I have won').click()
  await expect(page.locator('video')).toBeVisible()
  await expect(button(page, 'Try again')).toBeVisible(afterIntro)
  await expect(button(page, 'PLAY AGAIN')).toHaveCount(0)
  await button(page, 'Try again').click()
  await expect(heading(page, 'You won!')).toBeVisible()
  await button(page, 'Share').click()
  expect(await shared()).toMatchObject({
    title: 'The golden laces',
    url: expect.stringMatching(/details\/d0+14$/),
  })

  await button(page, 'Close').click()
  await expect(button(page, 'You have won')).toBeDisabled()
  await page.reload()
  await expect(button(page, 'You have won')).toBeDisabled()
  await expect(heading(page, 'Well done!')).toHaveCount(0)
})

test('Ben enters while the draws fail, loses, and plays again', async ({
  page,
  services,
  start,
}) => {
  const draws = `**${drawOf(LUCKY)}/**`
  await page.route(draws, route => route.abort())
  await start({ member: 'ready', path: pageOf(LUCKY) })
  await button(page, 'Try your luck').click()
  await expect(button(page, 'Confirm')).toBeVisible()
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0)
  await expect(text(page, /prizes left/)).toHaveCount(0)
  await button(page, 'Confirm').click()
  await expect(button(page, 'You are registered')).toBeDisabled()
  // All requests for the draw have failed, so there is no outcome to mark as seen.
  expect(await countOf(services, `PUT /challenges/${idOf('d', LUCKY)}`)).toBe(0)
  // The game does not open before the challenge has finished.
  await openLink(page, 'instantWinScreen')
  await expect(page).toHaveURL(/challengeDetailsScreen/)

  await services.post('/dev/finish', {
    user: idOf('a', 2),
    challenge: idOf('d', LUCKY),
    won: false,
  })
  await page.unroute(draws)
  await page.reload()
  await button(page, 'See if I have won').click()
  await expect(heading(page, 'So close!')).toBeVisible(afterIntro)
  await services.arm(`/core/v3/users/${idOf('a', 2)}/clients`, { method: 'POST', status: 500 })
  await button(page, 'PLAY AGAIN').click()
  await expect(text(page, /^The registration did not work/)).toBeVisible()
  await button(page, 'PLAY AGAIN').click()
  await expect(button(page, 'You are registered')).toBeDisabled()
  await expect(page).toHaveURL(/challengeDetailsScreen/)
})

test('the winners screen ends with as many cells as its title counts, also once its challenge is fetched back', async ({
  page,
  services,
  start,
}) => {
  const expectAll = async () => {
    const title = await page.getByRole('heading', { name: /^[1-9]\d winners$/ }).innerText()
    const cells = button(page, /./).and(page.getByTestId('winner'))
    await expect(async () => {
      await cells.last().scrollIntoViewIfNeeded()
      expect(await cells.count()).toBe(parseInt(title))
    }).toPass()
  }
  await start({ member: 'ready', path: pageOf(LACES) })
  await button(page, 'See all').click()
  await expectAll()
  expect(await countOf(services, 'GET /prizes$')).toBe(5)

  await openLink(page, pageOf(LUCKY))
  await expect(button(page, 'Try your luck')).toBeVisible()
  await button(page, 'Back').last().click()
  await expectAll()
})

test('after a reload the game and the winners give way', async ({ page, start }) => {
  await start({ member: 'full', path: 'instantWinScreen' })
  await expect(home(page)).toBeVisible()
  await start({ member: 'full', path: `${TAB}/instantWinnersScreen` })
  await expect(page).toHaveURL(/challengesListScreen/)
})
