const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { foreignTo } = require('./scripts/bundler/oneEdition')
const { isNameRequest, resolveName } = require('./scripts/bundler/skipIndexes')

const config = getDefaultConfig(__dirname)
const { extra } = getConfig(__dirname).exp

// Build values are written into the code, which Metro caches. Without this, a build could contain
// the edition or the test tools of an earlier one.
config.cacheVersion = JSON.stringify([
  config.cacheVersion,
  extra,
  process.env.EXPO_PUBLIC_TEST_BUILD,
])

// A module runs when something of it is first used, so that a start runs little more than its first
// screen. Modules that must run at every start are imported for that alone: see
// `src/start/App.tsx`.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (...inputs) => {
  const { transform } = await getTransformOptions(...inputs)
  return { transform: { ...transform, inlineRequires: true } }
}

// Reanimated runs this check only in development builds, but every start would load it.
const VERSION_CHECK = 'react-native-reanimated/scripts/validate-worklets-version'
// One file for axios, as on phones: its seventy modules are a third larger, and slower to start.
const AXIOS = 'axios/dist/browser/axios.cjs'

// A store build holds one edition. Development and test builds hold all, to switch between them.
const isForeign = foreignTo(extra.build.values.PLATFORM)
const isForStore = context => !context.dev && !process.env.EXPO_PUBLIC_TEST_BUILD

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === VERSION_CHECK && platform === 'web' && !context.dev) return { type: 'empty' }
  if (name === 'axios' && platform === 'web')
    return context.resolveRequest(context, AXIOS, platform)
  const resolve = isNameRequest(name) ? resolveName : context.resolveRequest
  const found = resolve(context, name, platform)
  const file = found.filePath ?? found.filePaths?.[0]
  return file && isForStore(context) && isForeign(file) ? { type: 'empty' } : found
}

module.exports = config
