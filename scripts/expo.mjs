// Runs an Expo command without its requests to public hosts.
import { spawnSync } from 'node:child_process'

export function expo(args, { cwd = process.cwd(), env = {} } = {}) {
  const result = spawnSync(
    process.execPath,
    [`${process.cwd()}/node_modules/expo/bin/cli`, ...args],
    {
      cwd,
      encoding: 'utf8',
      maxBuffer: 1 << 28,
      env: {
        ...process.env,
        CI: '1',
        // The tests need the usual build, not the one that a person's `.env.local` chooses.
        EXPO_NO_DOTENV: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        ...env,
      },
    },
  )
  if (result.status !== 0) {
    process.stdout.write(result.stdout)
    process.stderr.write(result.stderr)
    process.stderr.write(`\nexpo ${args.join(' ')} failed.\n`)
    process.exit(1)
  }
}
