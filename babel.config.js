module.exports = api => {
  const isForBrowsers = api.caller(caller => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: !isForBrowsers }]],
    // Only phones need a second copy of each animation's code, for the thread that runs it.
    plugins: isForBrowsers ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
  }
}
