import { parseArgs } from 'node:util'

import { createServer } from './server'

const { values } = parseArgs({ options: { port: { type: 'string', default: '4400' } } })
const port = Number(values.port)

createServer({ port }).then(
  ({ url }) => console.log(`Local services: ${url}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use: stop what runs there, or choose another one with --port.`
        : error,
    )
    process.exit(1)
  },
)

// A server that a test started exits with the test's process, even if that crashes.
if (process.send) process.on('disconnect', () => process.exit())
