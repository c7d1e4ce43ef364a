import { readdirSync, readFileSync } from 'node:fs'

test('every twin has its line in twins.ts', () => {
  const checked = readFileSync(`${__dirname}/twins.ts`, 'utf8')
  const twins = readdirSync(__dirname).flatMap(file => /^(.+\.web)\.tsx?$/.exec(file)?.[1] ?? [])
  expect(twins).toContain('storage.web')
  expect(twins.filter(twin => !checked.includes(`'./${twin}'`))).toEqual([])
})

// The bundler tries each ending in turn: it would give browsers `a.ts` before `a.web.tsx`.
test("every twin has the same ending as the phone's module", () => {
  const files = readdirSync(__dirname)
  expect(files.filter(file => !files.includes(file.replace('.web.', '.')))).toEqual([])
})
