import type * as Core from '../src/core'
import { expect, test } from './members'

// Global variables that a test build offers in the browser's console.
declare const core: typeof Core

const zones = ['Pacific/Honolulu', 'Europe/Paris', 'Asia/Kolkata', 'Pacific/Auckland']

for (const timezoneId of zones) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId, locale: 'fr-FR' })

    test('a post of some minutes ago is from today, or yesterday just after midnight', async ({
      page,
      application,
    }) => {
      await page.goto(application)
      await page.waitForFunction(() => 'core' in globalThis && core.i18n.exists('feeds.today'))
      const tell = async (localTime: string) => {
        const now = await page.evaluate(text => new Date(text).getTime(), localTime)
        await page.clock.setFixedTime(now)
        return page.evaluate(
          async written => {
            await core.i18n.changeLanguage({ language: 'fr' })
            // The server writes dates in UTC, without an offset.
            return core.getHumanizedDateFromNow(new Date(written).toISOString().replace('Z', ''))
          },
          now - 10 * 60_000,
        )
      }
      expect(await tell('2026-03-05T20:15:00')).toBe("Aujourd'hui à 20:05")
      expect(await tell('2026-03-05T00:05:00')).toBe('Hier à 23:55')
    })
  })
}

test('a picture is kept, and a refused one gives nothing', async ({
  page,
  application,
  members,
  services,
}) => {
  await page.goto(application)
  await page.waitForFunction(() => 'core' in globalThis)
  const upload = () =>
    page.evaluate(async credentials => {
      await core.setCredentials(credentials)
      const form = new FormData()
      const pixel = Uint8Array.from([0x89, 0x50, 0x4e, 0x47])
      form.append('image', new File([pixel], 'run.png', { type: 'image/png' }))
      return (await core.uploadImageToS3Bucket('c1', form)) as { url: string } | undefined
    }, members.full!)
  const answer = await upload()
  const kept = await page.request.get(answer!.url.replace(/^.*:4400/, services.url))
  expect(await kept.body()).toHaveLength(4)
  await services.arm('/core/v3/images', { status: 500 })
  expect(await upload()).toBeUndefined()
})
