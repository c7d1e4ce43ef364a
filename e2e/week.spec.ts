import { complaintsOf } from './fixtures'
import { expect, test } from './members'
import { fennrowRoad } from './week/fennrowRoad'
import { marvoRoad } from './week/marvoRoad'
import { walkerOn } from './week/walker'

/** The browser's own error message for the 404 response about a member who is not ranked. */
const NOT_RANKED = /^Failed to load resource.* 404/

for (const { edition, isConsentDue, os, road } of [
  { edition: 'marvo', os: 'android', road: marvoRoad, isConsentDue: true },
  { edition: 'fennrow', os: 'ios', road: fennrowRoad, isConsentDue: false },
]) {
  test(`a member's week in ${edition}, without a restart`, async ({ page, services, start }) => {
    test.setTimeout(300_000)
    page.setDefaultTimeout(30_000)
    const complaints = complaintsOf(page)
    const refused: string[] = []
    page.on('response', answer => answer.status() >= 400 && refused.push(answer.url()))

    await start({ edition, isConsentDue, path: `?os=${os}` })
    for (const [name, walk] of Object.entries(road)) {
      await test.step(name, () => walk(walkerOn(page), page, services))
    }
    expect(refused.filter(address => !/\/users\/leaderboard\/a/.test(address))).toEqual([])
    expect(complaints.filter(complaint => !NOT_RANKED.test(complaint))).toEqual([])
  })
}
