import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import { test as base } from './fixtures'
import type { SimulatedDevice } from './simulatedDevice'

export { expect } from './fixtures'

declare const device: SimulatedDevice

interface Member {
  id: string
  key: string
  token: string
}

interface Start {
  path?: string
  /** Key of the sample member who has signed in before. */
  member?: string
  isConsentDue?: boolean
  /** The member's earlier choices for trackers: `{ mixpanel: false }`. */
  consent?: Record<string, boolean>
  /** Further values in the device's storage: `{ theme: 'dark' }`. */
  stored?: Record<string, string>
  edition?: string
}

/** For tests that start with a signed-in member, or with other values in the device's storage. */
export const test = base.extend<{
  members: Record<string, Member>
  start: (how?: Start) => Promise<void>
}>({
  members: async ({ services }, provide) => {
    const members = await services.get<Member[]>('/sample-members')
    await provide(Object.fromEntries(members.map(member => [member.key, member])))
  },
  start: async ({ application, members, page }, provide) => {
    await provide(async (how = {}) => {
      const { consent = {}, edition, isConsentDue, member = '', path = '', stored } = how
      const answer = { validationDate: Math.floor(Date.now() / 1000), cookies: consent }
      const held = {
        CREDENTIALS: JSON.stringify(members[member]),
        cookiesPrivacy: isConsentDue ? undefined : JSON.stringify(answer),
        ...stored,
      }
      // Local storage can only be filled from a page of the application's origin.
      await page.route('**/empty', route => route.fulfill({ body: '' }))
      await page.goto(`${application}/empty`)
      await page.evaluate(values => {
        for (const [key, value] of Object.entries(values)) {
          if (value) localStorage.setItem(key, value)
        }
      }, held)
      const address = new URL(path, `${application}/`)
      if (edition) address.searchParams.set('platform', edition)
      await page.goto(address.href)
    })
  },
})

/** Opens a link as another application would. */
export const openLink = (page: Page, link: string) =>
  page.evaluate(each => device.openLink(`fennrow://${each}`), link)

export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true })

/** The home tab is visible as soon as a member has reached the tabs. */
export const home = (page: Page) => page.getByRole('tab', { name: 'Home' })

/** Counts the requests for the member's record and for the client's. */
export const countLoads = async (services: LocalServices) => {
  const requests = await services.requests()
  const count = (path: RegExp) =>
    requests.filter(request => request.method === 'GET' && path.test(request.path)).length
  return {
    member: count(/^\/users\/users\/\w+$/),
    client: count(/^\/core\/v3\/clients\/\w+$/),
  }
}
