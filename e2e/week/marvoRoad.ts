import type { Page } from '@playwright/test'
import { expect } from '../fixtures'
import type { SimulatedDevice } from '../simulatedDevice'
import type { Road } from './walker'

declare const device: SimulatedDevice

const CHALLENGE = 'Three hundred points'

/** Adds steps while the application is in the background. */
const walk = (page: Page, steps: number) =>
  page.evaluate(count => {
    device.leave()
    device.setSteps(new Date().toLocaleDateString('sv'), count)
    device.comeBack()
  }, steps)

const points = (page: Page, count: number) =>
  page.getByTestId('figures').filter({ hasText: new RegExp(`^${count}Points this month`) })

const newPicture = (page: Page, label: string) =>
  page.getByRole('button', { name: label }).locator('img[src*="avatars/a0"]').first()

/** Una is new: her company runs marvo, and she has an Android phone. */
export const marvoRoad: Road = {
  'consent, company code, sign-up and group': async (una, page) => {
    await una.press('Accept all')
    await una.press('CREATE AN ACCOUNT')
    await una.type('Company code', 'DEMO')
    await una.press('CONTINUE')
    await una.onTheWeb('YES', async web => {
      await web.getByLabel('First name').fill('Una')
      await web.getByLabel('Last name').fill('Hart')
      await web.getByLabel('E-mail').fill('una@demo.example')
      await web.getByRole('button', { name: 'Create the account' }).click()
    })
    await una.pick('Team', 'Harbour Runners')
    await una.press('CONTINUE')
    await una.press('CONFIRM')
    await una.see(page.getByRole('heading', { name: 'Stay in the loop' }))
  },

  'onboarding, first steps and the feed': async (una, page) => {
    await una.meanwhile(() => walk(page, 4200))
    await una.press('Accept')
    await una.press('CONNECT')
    await una.see('Connect your sports app')
    await una.press('Skip')
    await una.press(/^Begin here/)
    await una.see('Open to join')
    await una.openTab('Home')
    await una.press('New activities')
    await una.see('4,200 steps')
    await una.see('You joined Harbour Runners')
    await una.see(points(page, 42))
  },

  'a free challenge': async una => {
    await una.openTab('Challenges')
    await una.scrollTo(new RegExp(CHALLENGE))
    await una.press(new RegExp(CHALLENGE))
    await una.press('Join the challenge')
    await una.press('Confirm')
    await una.seeButton('You are registered')
    await una.press('Back')
    await una.openTab('Home')
    await una.see('My challenges (1)')
    await una.seeButton(new RegExp(`^${CHALLENGE} 0%`))
  },

  'its progress after more steps': async (una, page) => {
    await una.meanwhile(() => walk(page, 15_000))
    await una.press('New activities')
    await una.see('15,000 steps')
    await una.see(points(page, 150))
    await una.press(new RegExp(`^${CHALLENGE} 50%`))
    await una.see('Your progress')
    await una.see(/^150 points$/)
    await una.press('Back')
    await una.openTab('Challenges')
    await una.seeButton(new RegExp(`^${CHALLENGE} 50%`))
    await una.openTab('Home')
  },

  'the leaderboard': async (una, page) => {
    const pinned = page.getByTestId('pinned-row').filter({ visible: true })
    await una.press(/Team rank$/)
    await una.press(/^\d+ Demo Company/)
    await una.press(/^\d+ Harbour Runners/)
    await una.see(pinned.filter({ hasText: /Una H.*150/ }))
    await una.press('Back')
    await una.see(pinned.filter({ hasText: 'Harbour Runners' }))
    await una.press('Back')
    await una.see(pinned.filter({ hasText: 'Demo Company' }))
    await una.press('Back')
  },

  'a post on the wall': async (una, page) => {
    await una.openTab('Teams')
    await una.press(/^Team messages/)
    await una.see('See you tomorrow at 12.15!')
    await una.press(/^Write a message/)
    await una.type(/./, 'Hello, I am new here')
    await una.press('PUBLISH')
    await una.see(page.getByRole('article').filter({ hasText: /Una Hart.*I am new here/ }))
    await una.press('Back')
    await una.openTab('Home')
  },

  'the profile and a new picture': async (una, page) => {
    await una.press('See profile')
    await una.see(/15,000/)
    await una.seeButton(/^Harbour Runners \d+ members/)
    await una.press('Change my profile picture')
    await una.choosePhoto('src/assets/img/laurel.png')
    await una.see(newPicture(page, 'Change my profile picture'))
    await una.press('Back')
    await una.see(newPicture(page, 'See profile'))
    await una.openTab('Teams')
    await una.press(/^Team messages/)
    await una.see(newPicture(page, 'Una Hart'))
    await una.press('Back')
    await una.openTab('Home')
  },

  'units, dark mode and language': async (una, page) => {
    const inkOf = () =>
      page
        .getByTestId('feed')
        .getByText(CHALLENGE)
        .evaluate(title => getComputedStyle(title).color)
    await una.see(points(page, 150))
    const lightInk = await inkOf()
    await una.openTab('More')
    await una.press('Settings')
    await una.press(/^Units/)
    await una.choose('Imperial (mi)')
    await una.see(page.getByRole('radio', { name: 'Imperial (mi)', checked: true }))
    await una.press('Back')
    await una.press(/^Appearance/)
    await una.choose('Dark')
    await una.press('Back')
    await una.press('Back')
    await una.openTab('Challenges')
    await una.scrollTo(/Forty kilometres of spring.*24\.\d+ mi/)
    await una.openTab('Home')
    expect(await inkOf()).not.toBe(lightInk)

    await una.openTab('More')
    await una.press('Settings')
    await una.press(/^English/)
    await una.choose('Français')
    await una.press('Retour')
    await una.press('Retour')
    await una.openTab('Accueil')
    await una.see(/15\s000 pas/)
    await una.see(page.getByRole('heading', { name: /^Aujourd.hui$/ }))
    await una.press('Actualiser')
    await una.seeButton(/^Trois cents points/)
  },

  'sign-out': async (una, page) => {
    await una.openTab('Plus')
    await una.press(/^(Réglages|Paramètres)$/)
    await una.press('Se déconnecter')
    await una.see(page.getByRole('dialog'))
    await una.press('Se déconnecter')
    await una.seeButton(/^(CRÉER UN COMPTE|CREATE AN ACCOUNT)$/)
  },
}
