// Starts the local services and the application together and ends both on Ctrl-C.
import { spawn } from 'node:child_process'
import net from 'node:net'
import { servePages } from './pageServer.mjs'

const SERVICES_PORT = 4400
const APPLICATION_PORT = 8081
const BUNDLER_PORT = 8082

await refuseBusyPort(SERVICES_PORT, 'the local services')
await refuseBusyPort(APPLICATION_PORT, 'the application')
await refuseBusyPort(BUNDLER_PORT, 'the bundler')

const children = [
  run('services', [
    'node_modules/tsx/dist/cli.mjs',
    'local-services/main.ts',
    '--port',
    SERVICES_PORT,
  ]),
  run('application', ['node_modules/expo/bin/cli', 'start', '--web', '--port', BUNDLER_PORT]),
]

const address = `http://localhost:${APPLICATION_PORT}`
process.stdout.write('Starting. The first time takes a minute ...\n')
await answers(`http://localhost:${BUNDLER_PORT}`)
servePages({ port: APPLICATION_PORT, bundlerPort: BUNDLER_PORT })
await loadCode().catch(() => {
  // The page will show the error.
})
process.stdout.write(`\nOpen ${address}\n\n`)

function run(name, args) {
  const child = spawn(process.execPath, args.map(String), {
    env: {
      ...process.env,
      BROWSER: 'none',
      // A `.env.local` may choose a phone build, which talks to no local services.
      EXPO_NO_DOTENV: '1',
      // Without this, Expo asks public hosts for versions.
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // Without this, Expo downloads its debugging tool.
      EXPO_UNSTABLE_HEADLESS: '1',
      EXPO_NO_WEB_SETUP: '0',
      FORCE_COLOR: process.stdout.isTTY ? '1' : '0',
    },
    // Starts a process group, so that Metro's workers end together with Metro.
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
  })
  child.stdout.on('data', text => print(name, text))
  child.stderr.on('data', text => print(name, text))
  child.on('exit', code => stop(code ?? 0))
  return child
}

// Skips lines with a URL, since people need only the one that this script prints.
function print(name, text) {
  for (const line of String(text).split('\n')) {
    if (line.trim() && !/https?:\/\/localhost:\d+\/?\s*$/.test(line)) {
      process.stdout.write(`[${name}] ${line}\n`)
    }
  }
}

let stopping = false
function stop(code) {
  if (stopping) return
  stopping = true
  for (const child of children) {
    try {
      process.kill(-child.pid, 'SIGTERM')
    } catch {
      // The process has ended already.
    }
  }
  process.exit(code)
}
process.on('SIGINT', () => stop(0))
process.on('SIGTERM', () => stop(0))
// npm forwards Ctrl-C, but does not end this process when npm itself is ended.
const parent = process.ppid
setInterval(() => process.ppid === parent || stop(0), 1000)

async function refuseBusyPort(port, what) {
  const isBusy = await new Promise(resolve => {
    const socket = net.connect(port, 'localhost')
    socket.on('connect', () => {
      socket.destroy()
      resolve(true)
    })
    socket.on('error', () => resolve(false))
  })
  if (isBusy) {
    process.stderr.write(
      `Port ${port}, which ${what} need${what.endsWith('s') ? '' : 's'}, is in use. ` +
        'End the program that uses it and start again.\n',
    )
    process.exit(1)
  }
}

async function answers(url) {
  for (;;) {
    try {
      await fetch(url)
      return
    } catch {
      await new Promise(resolve => setTimeout(resolve, 300))
    }
  }
}

// Metro compiles the code at the first request. Without this, the page would stay white until then.
async function loadCode() {
  const page = await fetch(address, { headers: { accept: 'text/html' } })
  const [, script] = /<script src="([^"]+)"/.exec(await page.text()) ?? []
  if (script) await (await fetch(new URL(script, address))).text()
}
