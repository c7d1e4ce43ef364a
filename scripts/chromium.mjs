// Finds the Chromium that the browser tests run in, and installs one where there is none.
import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

// The headless shell comes first: it opens no window for each test, which saves a third of the time.
const SHELL = 'chromium-headless-shell'
const names = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The setting CHROMIUM_PATH, else the first browser on PATH, else what the test library installed. */
export async function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
      const file = path.join(folder, name)
      if (existsSync(file)) return file
    }
  }
  const { chromium } = await import('@playwright/test')
  const own = chromium.executablePath()
  return existsSync(own) ? own : undefined
}

export async function ensureChromium() {
  const found = await findChromium()
  if (found) return found
  process.stdout.write('No Chromium found; installing one.\n')
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    const options = { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }
    spawnSync('apt-get', ['update', '-q'], options)
    const install = name =>
      spawnSync('apt-get', ['install', '-y', '-q', '--no-install-recommends', name], options)
    if (install(SHELL).status !== 0) install('chromium')
    // Teams have an emoji as their picture, which would be an empty box on the contact sheets.
    install('fonts-noto-color-emoji')
  }
  if (!(await findChromium())) {
    const cli = path.join(
      path.dirname(fileURLToPath(import.meta.resolve('@playwright/test'))),
      'cli.js',
    )
    execFileSync(process.execPath, [cli, 'install', 'chromium'], { stdio: 'inherit' })
  }
  const installed = await findChromium()
  if (!installed) {
    throw new Error('No Chromium: install one, or name it in the setting CHROMIUM_PATH.')
  }
  return installed
}
