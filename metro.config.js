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

// A module runs when something of it is first used, so that a start pays for little more than its
// first screen. What has to run at every start is imported for that alone: see `src/start/App.tsx`.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (...inputs) => {
  const { transform } = await getTransformOptions(...inputs)
  return { transform: { ...transform, inlineRequires: true } }
}

// Only development builds run this check of the animation library, yet every start would load it.
const VERSION_CHECK = 'react-native-reanimated/scripts/validate-worklets-version'
config.resolver.resolveRequest = (context, name, platform) =>
  name === VERSION_CHECK && platform === 'web' && !context.dev
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config
