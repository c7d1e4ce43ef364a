// Opens every screen and the main pop-ups with the sample data, and writes contact sheets.
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { ensureChromium } from './chromium.mjs'
import { expo } from './expo.mjs'

const usage = `npm run screenshots -- [options]
  --edition fennrow   one or several: fennrow,marvo
  --mode light        or dark
  --language en       or fr
  --size 390x844      of the window
  --os ios            or android
  --only Reward       the screens whose names match this pattern
  --keep-build        leaves out the export
The sheets and the single pictures are written to screenshots/. What the status bar and the navigation
buttons of such a phone cover is tinted.
`

const text = fallback => ({ type: 'string', default: fallback })
const { values } = parseArgs({
  options: {
    edition: text('fennrow'),
    mode: text('light'),
    language: text('en'),
    size: text('390x844'),
    os: text('ios'),
    only: text(''),
    'keep-build': { type: 'boolean' },
    help: { type: 'boolean' },
  },
})
if (values.help) {
  process.stdout.write(usage)
  process.exit(0)
}

const CHROMIUM_PATH = await ensureChromium()
if (!values['keep-build'] || !existsSync('dist/test-build/index.html')) {
  expo(['export', '--platform', 'web', '--output-dir', 'dist/test-build'], {
    env: { EXPO_PUBLIC_TEST_BUILD: '1' },
  })
}
// The fixtures of the browser tests provide the services, the page server and a signed-in start.
const result = spawnSync(
  process.execPath,
  ['node_modules/@playwright/test/cli.js', 'test', '--config', 'e2e/screenshots/config.ts'],
  { stdio: 'inherit', env: { ...process.env, CHROMIUM_PATH, SCREENSHOTS: JSON.stringify(values) } },
)
process.exit(result.status ?? 1)
