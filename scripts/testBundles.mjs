// Compiles the phone bundles as a store build gets them, and generates the native projects.
import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { check, checkIconPackages, checkNoTestCards, filesBelow, readCode } from './bundles.mjs'
import { expo } from './expo.mjs'
import { editionIds, familiesOf } from './bundler/oneEdition.js'

const folder = mkdtempSync(path.join(tmpdir(), 'phone-bundles-'))
process.on('exit', () => rmSync(folder, { recursive: true, force: true }))

const read = file => readFileSync(file, 'utf8')
const hashOf = file => createHash('md5').update(readFileSync(file)).digest('hex')

const packagedFilesOf = edition =>
  filesBelow(`src/platforms/${edition}/assets`).filter(file => !file.endsWith('.json'))

const fontFilesOf = edition =>
  familiesOf(edition).flatMap(family =>
    [...read(`src/theme/families/${family}.ts`).matchAll(/require\('(.+?)'\)/g)].map(([, file]) =>
      path.resolve(file.startsWith('.') ? 'src/theme/families' : 'node_modules', file),
    ),
  )

/** An export names each file by the hash of its content. */
const checkOneEdition = (output, bundle, edition) => {
  const held = new Set(filesBelow(path.join(output, 'assets')).map(file => path.basename(file)))
  const filesOf = id => [...packagedFilesOf(id), ...fontFilesOf(id)]
  check(fontFilesOf(edition).length, `${edition} has no font`)
  for (const file of filesOf(edition)) check(held.has(hashOf(file)), `${edition} lacks ${file}`)
  // A picture in `src/assets` is identical to one of an edition.
  const own = new Set([...filesOf(edition), ...filesBelow('src/assets')].map(hashOf))
  for (const other of editionIds.filter(id => id !== edition)) {
    for (const file of [...filesOf(other), ...filesBelow(`src/platforms/${other}/icon`)]) {
      check(own.has(hashOf(file)) || !held.has(hashOf(file)), `${edition} holds ${file}`)
    }
    check(!bundle.includes(`${other}Contexts`), `${edition} holds the records of ${other}`)
  }
  // Counts the animations in the bundle by the frames and size at the head of each. Those made in
  // code have no numbers there.
  const animations = bundle.match(/\bfr"?:\d+,"?ip"?:0,"?op"?:\d+,"?w"?:\d/g)?.length ?? 0
  const ownAnimations = filesBelow(`src/platforms/${edition}/assets/animations`).length
  check(
    animations === ownAnimations,
    `${edition} holds ${animations} animations, not its ${ownAnimations}`,
  )
  check(bundle.includes(`${edition}Contexts`), `${edition} lacks its own records`)
}

// One right after the other, so that Metro's cached code of the first would show in the second.
for (const [system, EDITION] of [
  ['android', 'dellin'],
  ['ios', 'jundle'],
]) {
  const output = path.join(folder, system)
  // Plain script instead of byte code, so that the checks below can read it.
  expo(['export', '--platform', system, '--output-dir', output, '--no-bytecode'], {
    env: { EDITION },
  })
  const bundle = readCode(output)
  check(bundle.includes('qelAppNative'), `the ${system} bundle registers no root component`)
  check(!bundle.includes('gallery-section'), `the ${system} bundle contains the gallery`)
  check(!bundle.includes('ds-icons--'), `the ${system} bundle contains the web icons`)
  checkIconPackages(bundle, system)
  checkNoTestCards(bundle, system)
  check(bundle.includes('StripeSdk'), `the ${system} bundle cannot take cards`)
  checkOneEdition(output, bundle, EDITION)
  process.stdout.write(`The ${system} bundle of ${EDITION} compiles.\n`)
}

// The names, ids and pictures that every edition must have of its own.
const editions = editionIds.map(id => JSON.parse(read(`build-values/editions/${id}.json`)))
const identities = Object.fromEntries(
  ['APP_NAME', 'ANDROID_ID', 'SCHEME', 'BRAND_COLOR'].map(key => [
    key,
    editions.map(values => values[key]),
  ]),
)
for (const name of ['icon', 'foreground', 'monochrome', 'notification', 'splash']) {
  const files = editions.map(({ PLATFORM }) => `src/platforms/${PLATFORM}/icon/${name}.png`)
  identities[`${name}.png`] = files.map(file => existsSync(file) && hashOf(file))
}
for (const [name, values] of Object.entries(identities)) {
  check(
    new Set(values.filter(Boolean)).size === editions.length,
    `not every edition has its own ${name}`,
  )
}

// Generates the native projects in a copy, so that the work tree stays as it is.
const project = path.join(folder, 'project')
cpSync('.', project, {
  recursive: true,
  filter: file => !/^(node_modules|\.git|dist|android|ios|test-results)(\/|$)/.test(file),
})
symlinkSync(path.resolve('node_modules'), path.join(project, 'node_modules'))

/** Generates the native projects. Returns a function for the text of files with that path ending. */
const generate = env => {
  expo(['prebuild', '--no-install', '--clean'], { cwd: project, env })
  const files = ['android', 'ios'].flatMap(system => filesBelow(path.join(project, system)))
  check(
    files.some(file => file.endsWith('/ic_notification.png')),
    'the step notification has no icon',
  )
  return name =>
    files
      .filter(file => file.endsWith(name))
      .map(read)
      .join('\n')
}

/** Each row contains a file, a pattern that it must match, and patterns that it must not match. */
const checkFiles = (textOf, rows) => {
  for (const [name, held, ...unwanted] of rows) {
    check(held.test(textOf(name)), `${name} has nothing like ${held}`)
    for (const text of unwanted)
      check(!text.test(textOf(name)), `${name} has something like ${text}`)
  }
}

const everywhere = [
  ['MainActivity.kt', /getMainComponentName\(\): String = "qelAppNative"/],
  // The card form would crash in another theme.
  ['styles.xml', /name="AppTheme" parent="Theme\.MaterialComponents\./],
  // Gradle refuses older libraries. In this place, none has been evaluated yet.
  [
    '/android/build.gradle',
    /^subprojects \{\n {2}afterEvaluate [^]*\.compileSdk = [^]*^apply plugin: "com\.facebook\.react\.rootproject"/m,
    /^apply plugin:[^]*afterEvaluate/m,
  ],
  // Without this, the camera of web pages has no file provider.
  ['AndroidManifest.xml', /"com\.reactnativestripesdk\.StripeFileProvider" tools:node="remove"/],
  // New health data wakes the application. With Apple Pay declared, signing would need its certificate.
  ['.entitlements', /healthkit\.background-delivery/, /in-app-payments/],
  ['.pbxproj', /AppTrackingTransparency\.framework in Frameworks \*\/ = .*Weak/],
]

const withSteps = generate({ EDITION: 'marvo', VALUES: 'production', BUILD_TYPE: 'beta' })
checkFiles(withSteps, [
  ...everywhere,
  ['AndroidManifest.xml', /android:scheme="marvobeta"/, /wallet\.api/],
  ['Info.plist', /<string>marvobeta<\/string>/, /UIApplicationSceneManifest/],
  ['AppDelegate.swift', /withModuleName: "qelAppNative"/],
  ['AppDelegate.swift', /#if compiler\(>=6\.4\)\n#error\(".*"\)\n#endif\n\n@main/],
  // Android refuses permissions that are not declared, without asking the member.
  ['AndroidManifest.xml', /"android\.permission\.ACTIVITY_RECOGNITION"/],
  ['AndroidManifest.xml', /"android\.permission\.health\.READ_STEPS"/],
  ['AndroidManifest.xml', /"android\.permission\.health\.READ_HEALTH_DATA_IN_BACKGROUND"/],
  // Health Connect's link to the privacy policy, before Android 14 and since.
  [
    'AndroidManifest.xml',
    /"\.PrivacyPolicyActivity" android:exported="true".*>\s*<intent-filter>\s*<action android:name="androidx\.health\.ACTION_SHOW_PERMISSIONS_RATIONALE"/,
    /ACTION_SHOW_PERMISSIONS_RATIONALE[^]*ACTION_SHOW_PERMISSIONS_RATIONALE/,
  ],
  [
    'AndroidManifest.xml',
    /<activity-alias .*android:targetActivity="\.PrivacyPolicyActivity".*>\s*<intent-filter>\s*<action android:name="android\.intent\.action\.VIEW_PERMISSION_USAGE"/,
  ],
  ['/com/qel/marvo/beta/PrivacyPolicyActivity.java', /^package com\.qel\.marvo\.beta;/],
  ['PrivacyPolicyActivity.java', /Uri\.parse\("https:\/\/web\.qel\.example\/privacy"\)/],
])

// Gradle and Xcode evaluate the configuration again, without the variables of this shell.
execFileSync(
  process.execPath,
  ['node_modules/expo-constants/scripts/getAppConfig.js', project, folder],
  { cwd: project, env: { PATH: process.env.PATH, EDITION: 'yelk' }, stdio: 'pipe' },
)
const packaged = read(path.join(folder, 'app.config'))
check(JSON.parse(packaged).scheme === 'marvobeta', 'the package has the links of another build')
check(
  JSON.parse(packaged).extra.build.values.PLATFORM === 'marvo',
  'the package is of another edition',
)
check(!/localhost|com\.qel\.(?!marvo)/.test(packaged), 'the package holds values of other builds')

const withScenes = generate({ EDITION: 'fennrow', IOS_SCENES: 'true' })
checkFiles(withScenes, [
  ...everywhere,
  // Google Play refuses health permissions that have no use.
  [
    'AndroidManifest.xml',
    /android:scheme="fennrow"/,
    /health/i,
    /ACTIVITY_RECOGNITION/,
    /wallet\.api/,
  ],
  ['Info.plist', /<string>EXExpoAppSceneDelegate<\/string>/],
  [
    'AppDelegate.swift',
    /ExpoReactNativeFactoryProvider \{\n {2}let reactNativeFactoryModuleName = "qelAppNative"/,
    /#error/,
  ],
])
process.stdout.write('The native projects can be generated.\n')
