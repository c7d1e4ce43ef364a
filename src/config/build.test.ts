import { transformSync } from '@babel/core'

test('a browser build carries the build values, but no secret key', () => {
  process.env.SECRETKEY_ELICENCE = 'signing key'
  const build = transformSync('read(process.env.APP_MANIFEST)', {
    filename: 'manifest.js',
    presets: ['babel-preset-expo'],
    caller: { name: 'metro', platform: 'web', isDev: false } as never,
    configFile: false,
  })?.code
  expect(build).toContain('http://localhost:4400/core/')
  expect(build).not.toContain('signing key')
}, 30_000)

test('a phone build holds the secret key', () => {
  process.env.SECRETKEY_ELICENCE = 'signing key'
  const { getELicenceConfig } = require('./build') as typeof import('./build')
  expect(getELicenceConfig()).toEqual({
    accessKey: 'local',
    secretKey: 'signing key',
    serveur: 'http://localhost:4400/web/licence',
  })
})
