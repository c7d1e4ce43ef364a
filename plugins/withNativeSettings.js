const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const {
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withStringsXml,
  withXcodeProject,
} = require('expo/config-plugins')
const { SETTINGS_FILE } = require('../build-values')

/** Rewrites a place in a generated file, and stops where the tool kit has come to write it otherwise. */
const replaceIn = (modifyFile, config, pattern, replacement) =>
  modifyFile(config, project => {
    const { contents, path } = project.modResults
    if (!pattern.test(contents)) throw new Error(`${path} has no place like ${pattern}.`)
    project.modResults.contents = contents.replace(pattern, replacement)
    return project
  })

/** Leaves the settings of the build in the generated projects, for their own builds. */
exports.withBuildSettings = (config, settings) => {
  const write = project => {
    const file = join(project.modRequest.platformProjectRoot, SETTINGS_FILE)
    writeFileSync(file, JSON.stringify(settings))
    return project
  }
  return withDangerousMod(withDangerousMod(config, ['android', write]), ['ios', write])
}

/** Makes the generated projects ask for the root component under the name that the entry gives it. */
exports.withRootComponentName = (config, { name, hasScenes }) => {
  const named = `$1"${name}"`
  config = replaceIn(
    withMainActivity,
    config,
    /(getMainComponentName\(\): String = )"[^"]*"/,
    named,
  )
  // Expo's scene delegate asks the application's delegate for the name, and else takes "main".
  const property = `$&  let reactNativeFactoryModuleName = "${name}"\n\n`
  return hasScenes
    ? replaceIn(withAppDelegate, config, /class AppDelegate: ExpoAppDelegate.*\{\n/, property)
    : replaceIn(withAppDelegate, config, /(withModuleName: )"[^"]*"/, named)
}

/** iOS 27 ends an application without scenes at its start when Xcode 27 has built it. The build stops instead. */
exports.withoutXcode27 = config => {
  const ways = 'build it with Xcode 26, or generate it again with IOS_SCENES=true'
  const stop = `#if compiler(>=6.4)\n#error("This project has no scenes, which Xcode 27 needs: ${ways}.")\n#endif`
  return replaceIn(withAppDelegate, config, /^@main$/m, `${stop}\n\n$&`)
}

/**
 * The attribution service looks this framework up by its name. Unless the application links it, nobody is
 * asked about tracking, and attribution never starts.
 */
exports.withTrackingQuestion = config =>
  withXcodeProject(config, project => {
    const { uuid: target } = project.modResults.getFirstTarget()
    const framework = 'AppTrackingTransparency.framework'
    project.modResults.addFramework(framework, { target, weak: true })
    return project
  })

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

/** Hooks the engagement service into the start of the application, where script comes too late. */
exports.withEngagement = config => {
  const extend = (modifyFile, libraries, start, ...lines) => {
    const imports = libraries.map(library => `import ${library}\n`).join('')
    config = replaceIn(modifyFile, config, /^import /m, `${imports}import `)
    config = replaceIn(modifyFile, config, start, ['$&', ...lines].join('\n    '))
  }
  // Its sessions and messages follow what is on the screen.
  extend(
    withMainApplication,
    ['com.braze.BrazeActivityLifecycleCallbackListener'],
    /super\.onCreate\(\)/,
    'registerActivityLifecycleCallbacks(BrazeActivityLifecycleCallbackListener())',
  )
  // The link of the push message that opens the application is gone before script can ask.
  extend(
    withMainActivity,
    ['com.braze.reactbridge.BrazeReactUtils'],
    /super\.onCreate\(.*\)/,
    'BrazeReactUtils.populateInitialPushPayloadFromIntent(intent)',
  )
  // iOS delivers push messages only to an application that has registered for them. "provisional"
  // does so without a question: they arrive quietly until the member allows more.
  extend(
    withAppDelegate,
    ['BrazeKit', 'braze_react_native_sdk'],
    /didFinishLaunchingWithOptions launchOptions: .*\n {2}\) -> Bool \{/,
    'BrazeReactInitializer.configure({ configuration in',
    '  configuration.push.automation = true',
    '  configuration.push.automation.authorizationOptions = [.alert, .badge, .sound, .provisional]',
    '})',
    'BrazeReactUtils.sharedInstance().populateInitialPayload(fromLaunchOptions: launchOptions)',
  )
  return config
}

/**
 * Android keeps the application among the recent ones after it has ended its process. A link that wakes
 * it then comes before any script listens, and would be lost: so it is left where the script asks for
 * the launch link. The one of an earlier start has had its turn.
 */
exports.withWakingLinks = config => {
  config = replaceIn(
    withMainActivity,
    config,
    /^import /m,
    'import android.content.Intent\nimport ',
  )
  config = replaceIn(
    withMainActivity,
    config,
    /super\.onCreate\(.*\)/,
    [
      'val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0',
      'if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))',
      '$&',
    ].join('\n    '),
  )
  const listener = [
    '  override fun onNewIntent(intent: Intent) {',
    '    setIntent(intent)',
    '    super.onNewIntent(intent)',
    '  }',
  ]
  const start = /class MainActivity : ReactActivity\(\) \{\n/
  return replaceIn(withMainActivity, config, start, `$&${listener.join('\n')}\n\n`)
}

/** Android's advertising id and the source of an installation can only be read through these. */
exports.withAttributionSources = config => {
  const libraries = [
    'com.google.android.gms:play-services-ads-identifier:18.1.0',
    'com.android.installreferrer:installreferrer:2.2',
  ]
  const lines = libraries.map(library => `    implementation("${library}")`)
  return replaceIn(withAppBuildGradle, config, /^dependencies \{$/m, ['$&', ...lines].join('\n'))
}

/** The card form is made of Material widgets, which end an application that has another theme. */
exports.withMaterialTheme = config =>
  withAndroidStyles(config, project => {
    const theme = project.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme')
    theme.$.parent = 'Theme.MaterialComponents.DayNight.NoActionBar'
    return project
  })

/**
 * Android writes a captured picture to whichever cache has more room, while the share library hands
 * out files of the inner one only. A list of the application takes the place of the library's.
 */
exports.withSharedCaches = config =>
  withDangerousMod(config, [
    'android',
    project => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      const paths = [
        '<external-path name="downloads" path="Download/" />',
        '<cache-path name="cache" path="/" />',
        '<external-cache-path name="outer_cache" path="/" />',
      ]
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, 'share_download_paths.xml'), `<paths>${paths.join('')}</paths>\n`)
      return project
    },
  ])

/** Both systems tell whether another application is installed only of those that are named here. */
exports.withKnownApplications = (config, applications) => {
  config = withInfoPlist(config, project => {
    const known = project.modResults.LSApplicationQueriesSchemes ?? []
    const schemes = applications.map(({ scheme }) => scheme)
    project.modResults.LSApplicationQueriesSchemes = [...new Set([...known, ...schemes])]
    return project
  })
  return withAndroidManifest(config, project => {
    const { manifest } = project.modResults
    const [queries = {}, ...others] = manifest.queries ?? []
    const known = (queries.package ?? []).map(entry => entry.$['android:name'])
    const names = new Set([...known, ...applications.map(({ packageName }) => packageName)])
    const packages = [...names].map(name => ({ $: { 'android:name': name } }))
    manifest.queries = [{ ...queries, package: packages }, ...others]
    return project
  })
}
