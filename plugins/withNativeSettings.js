const {
  withAppBuildGradle,
  withAppDelegate,
  withGradleProperties,
  withMainActivity,
  withStringsXml,
} = require('expo/config-plugins')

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

/** The engagement service waits for the member's consent: script starts it, not the native side. */
exports.withDelayedEngagement = config =>
  withStringsXml(config, project => {
    const setting = { $: { name: 'com_braze_enable_delayed_initialization' }, _: 'true' }
    project.modResults.resources.bool = [setting]
    return project
  })

/** Keeps the push message that opens the application: its link is gone before script can ask. */
exports.withPushLinks = config => {
  const extend = (file, importLine, anchor, call) =>
    (config = file(config, project => {
      const { contents, path } = project.modResults
      if (!anchor.test(contents)) throw new Error(`${path} starts in an unknown way.`)
      project.modResults.contents = contents
        .replace(/^import /m, `${importLine}\nimport `)
        .replace(anchor, `$&\n    ${call}`)
      return project
    }))
  extend(
    withMainActivity,
    'import com.braze.reactbridge.BrazeReactUtils',
    /super\.onCreate\(.*\)/,
    'BrazeReactUtils.populateInitialPushPayloadFromIntent(intent)',
  )
  extend(
    withAppDelegate,
    'import braze_react_native_sdk',
    /didFinishLaunchingWithOptions launchOptions: .*\n {2}\) -> Bool \{/,
    'BrazeReactUtils.sharedInstance().populateInitialPayload(fromLaunchOptions: launchOptions)',
  )
  return config
}

/** Android's advertising id and the source of an installation can only be read through these. */
exports.withAttributionSources = config =>
  withAppBuildGradle(config, project => {
    const libraries = [
      'com.google.android.gms:play-services-ads-identifier:18.1.0',
      'com.android.installreferrer:installreferrer:2.2',
    ]
    const lines = libraries.map(library => `    implementation("${library}")`)
    project.modResults.contents = project.modResults.contents.replace(
      /^dependencies \{$/m,
      ['dependencies {', ...lines].join('\n'),
    )
    return project
  })
