// Compiles the phone bundles as a store build gets them, and generates the native projects.
import { createHash } from 'node:crypto'
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { check, checkIconPackages, checkNoTestCards, filesBelow, readCode } from './bundles.mjs'
import { expo } from './expo.mjs'
import { editionIds, familiesOf } from './oneEdition.js'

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
  // The shared pictures hold one of an edition's scenes too.
  const own = new Set([...filesOf(edition), ...filesBelow('src/assets')].map(hashOf))
  for (const other of editionIds.filter(id => id !== edition)) {
    for (const file of [...filesOf(other), ...filesBelow(`src/platforms/${other}/icon`)]) {
      check(own.has(hashOf(file)) || !held.has(hashOf(file)), `${edition} holds ${file}`)
    }
    check(!bundle.includes(`${other}Contexts`), `${edition} holds the records of ${other}`)
  }
  // Animations lie in the script, each headed by its frames and size. Those made in code have no numbers there.
  const animations = bundle.match(/\bfr"?:\d+,"?ip"?:0,"?op"?:\d+,"?w"?:\d/g)?.length ?? 0
  const ownAnimations = filesBelow(`src/platforms/${edition}/assets/animations`).length
  check(
    animations === ownAnimations,
    `${edition} holds ${animations} animations, not its ${ownAnimations}`,
  )
  check(bundle.includes(`${edition}Contexts`), `${edition} lacks its own records`)
}

// One right after the other, so that what the bundler remembers of the first would show.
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

// What the native project of each edition is made of.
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

// The generated projects never touch the work tree.
const project = path.join(folder, 'project')
cpSync('.', project, {
  recursive: true,
  filter: file => !/^(node_modules|\.git|dist|android|ios|test-results)(\/|$)/.test(file),
})
symlinkSync(path.resolve('node_modules'), path.join(project, 'node_modules'))
expo(['prebuild', '--no-install', '--clean'], { cwd: project, env: { EDITION: 'marvo' } })
const native = ['android', 'ios']
  .flatMap(system => filesBelow(path.join(project, system)))
  .filter(file =>
    /(MainActivity\.kt|AppDelegate\.swift|AndroidManifest\.xml|Info\.plist|styles\.xml|\.entitlements)$/.test(
      file,
    ),
  )
const text = name =>
  native
    .filter(file => file.endsWith(name))
    .map(file => readFileSync(file, 'utf8'))
    .join('\n')
for (const name of ['MainActivity.kt', 'AppDelegate.swift']) {
  check(text(name).includes('"qelAppNative"'), `${name} asks for another root component`)
}
const schemes = {
  'AndroidManifest.xml': 'android:scheme="marvo"',
  'Info.plist': '<string>marvo</string>',
}
for (const [name, scheme] of Object.entries(schemes)) {
  check(text(name).includes(scheme), `${name} does not take the application's links`)
}
check(
  filesBelow(path.join(project, 'android')).some(file => file.endsWith('/ic_notification.png')),
  'the step notification has no icon',
)
check(
  text('styles.xml').includes('name="AppTheme" parent="Theme.MaterialComponents.'),
  'the card form would end the application on Android',
)
const stepPermissions = [
  'ACTIVITY_RECOGNITION',
  'health.READ_STEPS',
  'health.READ_HEALTH_DATA_IN_BACKGROUND',
]
for (const name of stepPermissions) {
  const isDeclared = text('AndroidManifest.xml').includes(`"android.permission.${name}"`)
  check(isDeclared, `Android would refuse ${name} without asking`)
}
check(
  text('.entitlements').includes('healthkit.background-delivery'),
  'new health data would not wake the application on iOS',
)
process.stdout.write('The native projects can be generated.\n')
