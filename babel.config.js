const skipIndexes = require('./scripts/skipIndexes')

module.exports = api => {
  const isForBrowsers = api.caller(caller => caller?.platform === 'web')
  const isExport = api.caller(caller => caller?.isDev === false)
  return {
    presets: [['babel-preset-expo', { worklets: !isForBrowsers }]],
    plugins: isForBrowsers ? [...browserPlugins, ...(isExport ? exportPlugins : [])] : [],
  }
}

const browserPlugins = [
  // Only phones need a second copy of each animation's code, for the thread that runs it.
  ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
  ['./scripts/babelInlineImports.js', { library: '@braze/web-sdk' }],
]

// Both make a browser's start smaller.
const exportPlugins = [skipIndexes.babelPlugin, './scripts/babelPlainExports.js']
