import { readdirSync, readFileSync } from 'node:fs'

test('every twin has its line in twins.ts', () => {
  const checked = readFileSync(`${__dirname}/twins.ts`, 'utf8')
  const twins = readdirSync(__dirname).flatMap(file => /^(.+\.web)\.tsx?$/.exec(file)?.[1] ?? [])
  expect(twins).toContain('storage.web')
  expect(twins.filter(twin => !checked.includes(`'./${twin}'`))).toEqual([])
})
