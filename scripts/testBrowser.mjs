// Exports the test build and runs the browser tests on it.
// usage: npm run test:browser [-- --keep-build] [what the test runner takes]
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { check, checkIconPackages, checkNoTestCards, readCode, TEST_CARDS } from './bundles.mjs'
import { ensureChromium } from './chromium.mjs'
import { expo } from './expo.mjs'

const keepBuild = process.argv.includes('--keep-build')
const rest = process.argv.slice(2).filter(argument => argument !== '--keep-build')

const CHROMIUM_PATH = await ensureChromium()
if (!keepBuild || !existsSync('dist/test-build/index.html')) {
  expo(['export', '--platform', 'web', '--output-dir', 'dist/test-build'], {
    env: { EXPO_PUBLIC_TEST_BUILD: '1' },
  })
}
const bundle = readCode('dist/test-build')
check(bundle.includes('gallery-section'), 'the test build contains no gallery')
check(TEST_CARDS.test(bundle), 'the test build contains no test cards')
checkIconPackages(bundle, 'test')

// `plainBuild.spec.ts` tests the build that people get, which is exported only for that file.
const filters = rest.filter(argument => !argument.startsWith('-'))
if (!filters.length || filters.some(filter => /plainBuild|^e2e\/?$/.test(filter))) {
  if (!keepBuild || !existsSync('dist/plain-build/index.html')) {
    expo(['export', '--platform', 'web', '--output-dir', 'dist/plain-build'], {
      env: { EXPO_PUBLIC_TEST_BUILD: undefined },
    })
  }
  checkNoTestCards(readCode('dist/plain-build'), 'plain browser')
}
const result = spawnSync(
  process.execPath,
  ['node_modules/@playwright/test/cli.js', 'test', ...rest],
  { stdio: 'inherit', env: { ...process.env, CHROMIUM_PATH } },
)
process.exit(result.status ?? 1)
