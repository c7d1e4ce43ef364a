import type { Page } from '@playwright/test'
import { idOf } from '../../local-services/data/sample'
import { tokenOf } from '../../local-services/requests'
import type { LocalServices } from '../../local-services/testServer'
import type { CoinStats } from '../../src/engine/utils/records'
import { expect } from '../fixtures'
import { button } from '../locators'
import type { SimulatedDevice } from '../simulatedDevice'
import type { Road } from './walker'

declare const device: SimulatedDevice

const ANN = idOf('a', 1)

/** Returns Ann's points and coins on the server, formatted as on the screens. */
const standingOf = async (services: LocalServices) => {
  const { data } = await services.get<{ data: CoinStats }>(
    `/stats/stats/users/${ANN}/activities-coins`,
    tokenOf({ _id: ANN }),
  )
  return { points: data.allPointsSum?.toLocaleString('en'), coins: data.coinsSum ?? 0 }
}

const balance = (page: Page, coins: number) =>
  page
    .getByTestId('coins-balance')
    .filter({ hasText: new RegExp(`(^|\\D)${coins.toLocaleString('en')}$`), visible: true })

/** Ann has been with fennrow for a year, and has an iPhone. */
export const fennrowRoad: Road = {
  'log in': async ann => {
    await ann.onTheWeb(/Log in$/, web => web.getByRole('button', { name: /Ann Lee full/ }).click())
    await ann.see('5 km - 28:30')
    await ann.see(/^My challenges \(\d+\)$/)
    await ann.seeButton(/Kilometres$/)
  },

  'a workout': async (ann, page, services) => {
    const before = await standingOf(services)
    await ann.openTab('Rewards')
    await ann.see(balance(page, before.coins))
    await ann.openTab('Home')
    await ann.meanwhile(() =>
      page.evaluate(() => {
        // The workout starts now, so that it is the first item of the feed at any hour: early in
        // the day, Ann's sample run is only a minute old.
        const start = new Date().toISOString()
        device.addWorkout({ type: 'Running', start, duration: 2400, distance: 7300 })
        device.deliverHealthData()
      }),
    )
    await ann.press('New activities')
    await ann.see('7.3 km - 40:00')
    const { coins, points } = await standingOf(services)
    expect(coins).toBeGreaterThan(before.coins)
    await ann.see(page.getByTestId('figures').filter({ hasText: `${points}Points` }))
    await ann.openTab('Rewards')
    await ann.see(balance(page, coins))
    await ann.openTab('Home')
  },

  'a paid race': async (ann, _page, services) => {
    await ann.openTab('Challenges')
    await ann.scrollTo(/City night run/)
    await ann.press(/City night run/)
    await ann.see(/€19\.90/)
    await ann.press('Enter the race')
    await ann.press('Pay by card')
    await ann.choose('Test card that pays')
    await ann.press('Pay')
    await ann.see('Thank you for your order!')
    await ann.press("Let's go")
    await ann.seeButton('You are registered')
    expect(await services.get('/dev/charges')).toMatchObject([{ amount: 1990 }])
    await ann.press('Back')
    await ann.openTab('Home')
    await ann.see('My challenges (12)')
  },

  "a race's results and its picture": async (ann, page) => {
    await ann.openTab('More')
    await ann.press('Past challenges')
    await ann.press(/Autumn 10K/)
    await ann.press('Final results')
    await ann.see(/you finished \w+ of 45/i)
    await ann.press('Share my race')
    await ann.press('Share this picture')
    await ann.press('Other')
    await ann.meanwhile(() => page.waitForFunction(() => device.lastShare))
    await ann.meanwhile(() => button(page, 'Close').click({ position: { x: 5, y: 5 } }))
    await ann.press('Back')
    await ann.see(page.getByRole('heading', { name: 'Overall ranking' }))
    await ann.press('Back')
    await ann.seeButton('Final results')
    await ann.press('Back')
    await ann.see(page.getByRole('heading', { name: 'Past challenges' }))
    await ann.press('Back')
    await ann.openTab('Home')
  },

  'a team challenge': async (ann, page) => {
    await ann.openTab('Challenges')
    await ann.scrollTo(/Four friends, two hundred/)
    await ann.press(/Four friends, two hundred/)
    await ann.press('Join the challenge')
    await ann.press('Create a team')
    await ann.type('What is your team called?', 'Swift Snails')
    await ann.press('Create my team')
    await ann.see(page.getByRole('heading', { name: 'Swift Snails' }))
    await ann.see('Free place')
    await ann.press('Back')
    await ann.seeButton('You are registered')
    await ann.press('Back')
    await ann.openTab('Home')
    await ann.see('My challenges (13)')
  },

  'an instant win': async (ann, page) => {
    await ann.openTab('Challenges')
    await ann.press(/^The golden laces/)
    await ann.see('Well done!')
    await ann.press('See if I have won')
    await ann.see(page.getByRole('heading', { name: 'You won!' }))
    await ann.press('Close')
    await ann.seeButton('You have won')
    await ann.press('Back')
    await ann.openTab('Home')
  },

  'a reward': async (ann, page, services) => {
    const { coins } = await standingOf(services)
    await ann.openTab('Rewards')
    await ann.press(/running shoes/)
    await ann.press(/^GET IT FOR/)
    await ann.press('CONFIRM')
    await ann.seeButton('NORTH-1003')
    await ann.press('Close')
    await ann.press('Back')
    await ann.seeButton(/running shoes Redeemed/)
    await ann.see(balance(page, coins - 100))
    await ann.openTab('Home')
    await ann.pull()
    await ann.see(page.getByTestId('feed').getByText(/running shoes/))
  },

  'an article': async (ann, page) => {
    await ann.openTab('Articles')
    await ann.press(/^Your first 5 km/)
    await ann.see(page.frameLocator('iframe').locator('.excerpt'))
    await ann.press('Back')
    await ann.see('Topics')
    await ann.openTab('Home')
  },

  'account deletion': async (ann, page) => {
    await ann.openTab('More')
    await ann.press('Settings')
    await ann.press('Leave or delete my account')
    await ann.meanwhile(() => page.getByRole('link', { name: 'delete your whole account' }).click())
    await ann.press('Delete my account')
    await ann.seeButton('Join now')
  },
}
