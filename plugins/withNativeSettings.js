const { withAppDelegate, withGradleProperties, withMainActivity } = require('expo/config-plugins')

/** Makes the generated projects ask for the root component under the name that the entry gives it. */
exports.withRootComponentName = (config, name) => {
  const rename = (file, pattern) =>
    (config = file(config, project => {
      const { contents } = project.modResults
      if (!pattern.test(contents)) {
        throw new Error(`${project.modResults.path} names its root component in an unknown way.`)
      }
      project.modResults.contents = contents.replace(pattern, `$1"${name}"`)
      return project
    }))
  rename(withMainActivity, /(getMainComponentName\(\): String = )"[^"]*"/)
  rename(withAppDelegate, /(withModuleName: )"[^"]*"/)
  return config
}

/** The health store of Android needs a newer system than the tool kit's default. */
exports.withAndroidMinimum = (config, version) =>
  withGradleProperties(config, project => {
    const key = 'android.minSdkVersion'
    project.modResults = [
      ...project.modResults.filter(property => property.key !== key),
      { type: 'property', key, value: String(version) },
    ]
    return project
  })
