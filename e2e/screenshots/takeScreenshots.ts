import { idOf } from '../../local-services/data/sample'
import { CLEO, sampleScreens } from '../../src/start/testing/sampleScreens'
import { complaintsOf } from '../fixtures'
import { test } from '../members'
import { giveInsets } from '../phoneInsets'
import { createCamera } from './camera'
import { writeSheets } from './contactSheets'
import { options } from './options'

const { language, mode, only, os, size } = options

for (const edition of options.edition.split(',')) {
  const name = [edition, mode, language, size, os].join('-')

  test(`screenshots/${name}`, async ({ members, page, services, start }) => {
    await giveInsets(page, os)
    const camera = createCamera(page)
    const complaints = complaintsOf(page)
    const left = new Set(sampleScreens.filter(({ title }) => RegExp(only, 'i').test(title)))

    // Cleo is new, and comes last: screens that no other member reaches are steps of the onboarding.
    const numbers = new Set([...left].map(({ member }) => member).filter(each => each !== CLEO))
    for (const number of [...numbers, CLEO]) {
      const due = [...left].filter(({ member }) => member === number || number === CLEO)
      if (!due.length) continue
      const member = Object.values(members).find(({ id }) => id === idOf('a', number))
      if (member) {
        await services.send('PATCH', `/dev/records/users/${member.id}`, {
          email: due.find(({ email }) => email)?.email,
          membership: { settings: { language } },
        })
      }
      await start({ edition, member: member?.key, path: `?os=${os}`, stored: { theme: mode } })
      await camera.untilStarted()
      for (const sample of due) {
        if (!(await camera.reaches(sample))) continue
        left.delete(sample)
        await camera.shoot(sample).catch(error => complaints.push(String(error)))
        for (const complaint of complaints.splice(0)) console.warn(`${sample.title}: ${complaint}`)
      }
      await page.evaluate(() => localStorage.clear())
    }
    await writeSheets(page, name, camera.shots)
  })
}
