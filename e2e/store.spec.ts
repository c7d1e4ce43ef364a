import type * as Core from '../src/core'
import type * as Engine from '../src/engine/store'
import type { QelStore } from '../src/state'
import { expect, test } from './members'

// Global variables that a test build offers in the browser's console.
declare const core: typeof Core
declare const engine: typeof Engine
declare const store: QelStore

test('the console opens a challenge for a member', async ({ page, application, members }) => {
  await page.goto(application)
  await page.waitForFunction(() => 'store' in globalThis)
  await page.evaluate(async credentials => {
    await core.setCredentials(credentials)
    const id = (kind: string, number: number) => kind + String(number).padStart(23, '0')
    store.dispatch(
      engine.challengeActions.loadChallenge({
        challengeId: id('d', 1),
        clientId: id('c', 1),
        language: 'fr',
        defaultLanguage: 'en',
      }),
    )
  }, members.full!)
  const display = await page.waitForFunction(() =>
    engine.challengeSelectors.getChallengeDisplayDataSelector(store.getState()),
  )
  const { title, fr } = (await display.jsonValue())!
  expect(title).toBe(fr!.title)
})
