import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import { buttonWith } from './locators'
import { expect, heading, test } from './members'

const count = async (services: LocalServices, method: string, path: string) =>
  (await services.requests()).filter(each => each.method === method && each.path.includes(path))
    .length

const openWall = async (page: Page) => {
  await page.getByRole('tab', { name: 'Teams' }).click()
  await buttonWith(page, /Team messages/).click()
  await expect(page.getByText('See you tomorrow at 12.15!')).toBeVisible()
}

test('the hub leads to the wall, which pages to its end', async ({ page, services, start }) => {
  await start({ edition: 'marvo', member: 'full' })
  await page.getByRole('tab', { name: 'Teams' }).click()
  await expect(heading(page, 'Demo Company')).toBeVisible()
  await expect(page.getByText('Participants')).toBeVisible()
  await buttonWith(page, /^Leaderboard/).click()
  await expect(page).toHaveURL(/\/generalLeaderboardScreen/)
  await buttonWith(page, 'Back').click()

  await openWall(page)
  const posts = page.getByRole('article')
  await expect(posts).toHaveCount(10)
  await expect(posts.first().getByRole('img', { name: 'Ambassador' })).toBeVisible()
  await expect(async () => {
    await posts.last().scrollIntoViewIfNeeded()
    await expect(posts).toHaveCount(25, { timeout: 500 })
  }).toPass()
  expect(await count(services, 'GET', '/enrich/feed/')).toBe(3)
  await expect(posts.filter({ hasText: 'Deleted member' }).getByRole('link')).toHaveCount(0)

  await posts.first().getByRole('link', { name: 'Ben Ortiz' }).press('Enter')
  await expect(heading(page, 'Ben Ortiz')).toBeVisible()
})

test('a photo is published, seen by the team, and deleted with its picture', async ({
  page,
  services,
  start,
}) => {
  await start({ edition: 'marvo', member: 'full' })
  await openWall(page)
  await buttonWith(page, 'Write a message').click()
  await page.getByRole('textbox').fill('Laurels for all')
  const chooser = page.waitForEvent('filechooser')
  await buttonWith(page, 'Choose from my photos').click()
  await (await chooser).setFiles('src/assets/img/laurel.png')
  await expect(buttonWith(page, 'Remove the photo')).toBeVisible()
  await buttonWith(page, 'PUBLISH').click()

  const post = page.getByRole('article').filter({ hasText: 'Laurels for all' })
  await expect(post.getByRole('button', { name: 'Enlarge the photo' })).toBeVisible()
  await expect.poll(() => count(services, 'POST', '/interactions/activity')).toBe(1)
  // The wall is loaded when it opens, before the post is sent, and on the return.
  expect(await count(services, 'GET', '/enrich/feed/')).toBe(3)
  expect(await count(services, 'GET', '/token/stream')).toBe(1)
  expect(await count(services, 'POST', '/stream/v1.0/user')).toBe(1)

  await start({ edition: 'marvo', member: 'ready', path: 'teamFeedScreen' })
  await expect(post).toBeVisible()

  await start({ edition: 'marvo', member: 'full', path: 'teamFeedScreen' })
  await post.getByRole('button', { name: 'Enlarge the photo' }).hover()
  await page.mouse.down()
  await expect(buttonWith(page, 'DELETE MESSAGE')).toBeVisible()
  await page.mouse.up()
  // The dialog handles keys only once it has opened.
  await expect(page.getByRole('dialog', { name: 'Delete message' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(buttonWith(page, 'DELETE MESSAGE')).toHaveCount(0)
  await post.getByText('Laurels for all').locator('..').press('Enter')
  await page.getByRole('dialog', { name: 'Delete message' }).press('Tab')
  await page.keyboard.press('Enter')
  await expect(post).toHaveCount(0)
  await expect.poll(() => count(services, 'DELETE', '/interactions/image')).toBe(1)
})

test('comments open by a link and outlast a reload', async ({ page, start }) => {
  const comment = page.getByText('Cake for the winners!')
  await start({ edition: 'marvo', member: 'full', path: 'teamFeedScreen' })
  await page.getByText('See 12 comments').click()
  await expect(comment).toBeVisible()
  await page.reload()
  await expect(comment).toBeVisible()
  // `fill` acts like pasting: the whole text arrives at once, in the empty field.
  await page.getByRole('textbox').fill('And tea\nand coffee\nand juice')
  expect((await page.getByRole('textbox').boundingBox())?.height).toBeGreaterThan(60)
  await buttonWith(page, 'PUBLISH').click()
  await expect(page.getByRole('article').last()).toContainText('And tea')
  await expect(page.getByText('And tea')).toBeInViewport()

  const activityId = new URL(page.url()).searchParams.get('activityId')
  await start({ edition: 'marvo', member: 'full', path: `teamFeedScreen?activityId=${activityId}` })
  await expect(comment).toBeVisible()
  await buttonWith(page, 'Back').click()
  await expect(heading(page, 'Harbour Runners')).toBeVisible()
  await buttonWith(page, 'Back').click()
  await expect(heading(page, 'Demo Company')).toBeVisible()
})
