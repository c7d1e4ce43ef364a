const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withProjectBuildGradle,
  withStringsXml,
  withXcodeProject,
} = require('expo/config-plugins')
const { SETTINGS_FILE } = require('../build-values')

/** Replaces text in a generated file. Throws if Expo has generated it differently. */
const replaceIn = (modifyFile, config, pattern, replacement) =>
  modifyFile(config, project => {
    const { contents, path } = project.modResults
    if (!pattern.test(contents)) throw new Error(`${path} has no place like ${pattern}.`)
    project.modResults.contents = contents.replace(pattern, replacement)
    return project
  })

/** Writes the build's settings into the generated projects, where Gradle and Xcode builds read them. */
exports.withBuildSettings = (config, settings) => {
  const write = project => {
    const file = join(project.modRequest.platformProjectRoot, SETTINGS_FILE)
    writeFileSync(file, JSON.stringify(settings))
    return project
  }
  return withDangerousMod(withDangerousMod(config, ['android', write]), ['ios', write])
}

/** Lets the generated projects start the root component by the name that `index.ts` registers. */
exports.withRootComponentName = (config, { name, hasScenes }) => {
  const named = `$1"${name}"`
  config = replaceIn(
    withMainActivity,
    config,
    /(getMainComponentName\(\): String = )"[^"]*"/,
    named,
  )
  // Expo's scene delegate reads the name from this property of the app delegate, or uses "main".
  const property = `$&  let reactNativeFactoryModuleName = "${name}"\n\n`
  return hasScenes
    ? replaceIn(withAppDelegate, config, /class AppDelegate: ExpoAppDelegate.*\{\n/, property)
    : replaceIn(withAppDelegate, config, /(withModuleName: )"[^"]*"/, named)
}

/** Stops a build by Xcode 27 without scenes: iOS 27 would terminate the application at its start. */
exports.withoutXcode27 = config => {
  const ways = 'build it with Xcode 26, or generate it again with IOS_SCENES=true'
  const stop = `#if compiler(>=6.4)\n#error("This project has no scenes, which Xcode 27 needs: ${ways}.")\n#endif`
  return replaceIn(withAppDelegate, config, /^@main$/m, `${stop}\n\n$&`)
}

/**
 * Links the framework that the attribution client looks up by its name. Without it, members are not
 * asked for the tracking permission, and attribution never starts.
 */
exports.withTrackingQuestion = config =>
  withXcodeProject(config, project => {
    const { uuid: target } = project.modResults.getFirstTarget()
    const framework = 'AppTrackingTransparency.framework'
    project.modResults.addFramework(framework, { target, weak: true })
    return project
  })

/** Raises the minimum Android version: Health Connect needs a newer one than Expo's default. */
exports.withAndroidMinimum = (config, version) =>
  withGradleProperties(config, project => {
    const key = 'android.minSdkVersion'
    project.modResults = [
      ...project.modResults.filter(property => property.key !== key),
      { type: 'property', key, value: String(version) },
    ]
    return project
  })

/**
 * Raises the Android version that a library compiles against to the application's. React Native
 * brings in a dependency that Gradle refuses to libraries with an older one.
 */
exports.withLibraryVersions = config => {
  // Comes before all plugins: React Native's evaluates `:app`, and Gradle then refuses this.
  const lines = [
    'subprojects {',
    '  afterEvaluate { project ->',
    "    if (project.plugins.hasPlugin('com.android.library')) {",
    '      def newest = rootProject.ext.compileSdkVersion',
    '      if (project.android.compileSdk < newest) project.android.compileSdk = newest',
    '    }',
    '  }',
    '}',
  ]
  return replaceIn(withProjectBuildGradle, config, /^apply plugin:/m, `${lines.join('\n')}\n\n$&`)
}

/**
 * Removes the file provider of the card library, which only an unused export needs. It has the same
 * authority as that of the web view, and Android installs only one of them: web pages could not take
 * photos.
 */
exports.withWebPagePhotos = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    const name = 'com.reactnativestripesdk.StripeFileProvider'
    const removed = { $: { 'android:name': name, 'tools:node': 'remove' } }
    application.provider = [...(application.provider ?? []), removed]
    return project
  })

/** Leaves the start of the engagement service to JavaScript, which waits for the member's consent. */
exports.withDelayedEngagement = config =>
  withStringsXml(config, project => {
    const setting = { $: { name: 'com_braze_enable_delayed_initialization' }, _: 'true' }
    project.modResults.resources.bool = [setting]
    return project
  })

/** Adds the engagement service to the native start, for what JavaScript would do too late. */
exports.withEngagement = config => {
  const extend = (modifyFile, libraries, start, ...lines) => {
    const imports = libraries.map(library => `import ${library}\n`).join('')
    config = replaceIn(modifyFile, config, /^import /m, `${imports}import `)
    config = replaceIn(modifyFile, config, start, ['$&', ...lines].join('\n    '))
  }
  // The engagement service needs the Android activity on screen for its sessions and messages.
  extend(
    withMainApplication,
    ['com.braze.BrazeActivityLifecycleCallbackListener'],
    /super\.onCreate\(\)/,
    'registerActivityLifecycleCallbacks(BrazeActivityLifecycleCallbackListener())',
  )
  // The link of the push message that opens the application is gone before JavaScript can read it.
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
 * Keeps the link that reopens the application after Android has ended its process. It arrives
 * before any JavaScript listens, so it becomes the launch link, which JavaScript asks for. The
 * launch link of an earlier start is removed, because it has been handled.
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

/** Adds the libraries that read Android's advertising id and the source of an installation. */
exports.withAttributionSources = config => {
  const libraries = [
    'com.google.android.gms:play-services-ads-identifier:18.1.0',
    'com.android.installreferrer:installreferrer:2.2',
  ]
  const lines = libraries.map(library => `    implementation("${library}")`)
  return replaceIn(withAppBuildGradle, config, /^dependencies \{$/m, ['$&', ...lines].join('\n'))
}

/** Sets a Material theme: the card form's Material widgets crash in any other theme. */
exports.withMaterialTheme = config =>
  withAndroidStyles(config, project => {
    const theme = project.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme')
    theme.$.parent = 'Theme.MaterialComponents.DayNight.NoActionBar'
    return project
  })

/**
 * Lets the share library share files of the external cache, where Android may save a captured
 * picture. This file replaces the library's own list, which contains only the internal cache.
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

/** Declares the applications that this one looks for: the systems hide all others from it. */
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
