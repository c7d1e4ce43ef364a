const skipIndexes = require('./scripts/bundler/skipIndexes')

module.exports = api => {
  const isForBrowsers = api.caller(caller => caller?.platform === 'web')
  const isExport = api.caller(caller => caller?.isDev === false)
  const isForTests = api.env('test')
  return {
    presets: [['babel-preset-expo', { worklets: !isForBrowsers }]],
    plugins: [
      ...(isForBrowsers ? browserPlugins : []),
      ...(isForBrowsers && isExport ? exportPlugins : []),
      ...(isForTests ? testPlugins : []),
    ],
  }
}

const browserPlugins = [
  // Only phones need a second copy of each animation's code, for the thread that runs it.
  ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
  // Each `import()` inside this library would become a chunk of its own, and what these chunks share,
  // nearly all of the library, would move into the file that every start loads.
  ['./scripts/bundler/babelInlineImports.js', { folder: 'node_modules/@braze/web-sdk' }],
]

// Both plugins reduce the code that a browser loads at the start.
const exportPlugins = [skipIndexes.babelPlugin, './scripts/bundler/babelPlainExports.js']

// Jest does not support `import()`.
const testPlugins = [['./scripts/bundler/babelInlineImports.js', { folder: 'src' }]]
