module.exports = api => {
  const isForBrowsers = api.caller(caller => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: !isForBrowsers }]],
    plugins: isForBrowsers ? browserPlugins : [],
  }
}

const browserPlugins = [
  // Only phones need a second copy of each animation's code, for the thread that runs it.
  ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
  ['./scripts/babelInlineImports.js', { library: '@braze/web-sdk' }],
]
