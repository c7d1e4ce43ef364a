const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Build values are written into the code, and the bundler remembers the code of earlier builds:
// without this a build would carry the edition, or the test tools, of the one before.
config.cacheVersion = JSON.stringify([
  config.cacheVersion,
  getConfig(__dirname).exp.extra,
  process.env.EXPO_PUBLIC_TEST_BUILD,
])

module.exports = config
