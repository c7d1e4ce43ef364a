// Compiles the phone bundles as a store build gets them, and generates the native projects.
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { check, checkIconPackages, checkNoTestCards, filesBelow, readCode } from './bundles.mjs'
import { expo } from './expo.mjs'

const folder = mkdtempSync(path.join(tmpdir(), 'phone-bundles-'))
process.on('exit', () => rmSync(folder, { recursive: true, force: true }))

for (const system of ['android', 'ios']) {
  const output = path.join(folder, system)
  // Plain script instead of byte code, so that the checks below can read it.
  expo(['export', '--platform', system, '--output-dir', output, '--no-bytecode'])
  const bundle = readCode(output)
  check(bundle.includes('qelAppNative'), `the ${system} bundle registers no root component`)
  check(!bundle.includes('gallery-section'), `the ${system} bundle contains the gallery`)
  check(!bundle.includes('ds-icons--'), `the ${system} bundle contains the web icons`)
  checkIconPackages(bundle, system)
  checkNoTestCards(bundle, system)
  check(bundle.includes('StripeSdk'), `the ${system} bundle cannot take cards`)
  process.stdout.write(`The ${system} bundle compiles.\n`)
}

// The generated projects never touch the work tree.
const project = path.join(folder, 'project')
cpSync('.', project, {
  recursive: true,
  filter: file => !/^(node_modules|\.git|dist|android|ios|test-results)(\/|$)/.test(file),
})
symlinkSync(path.resolve('node_modules'), path.join(project, 'node_modules'))
expo(['prebuild', '--no-install', '--clean'], { cwd: project })
const native = ['android', 'ios']
  .flatMap(system => filesBelow(path.join(project, system)))
  .filter(file =>
    /(MainActivity\.kt|AppDelegate\.swift|AndroidManifest\.xml|Info\.plist|\.entitlements)$/.test(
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
  'AndroidManifest.xml': 'android:scheme="fennrow"',
  'Info.plist': '<string>fennrow</string>',
}
for (const [name, scheme] of Object.entries(schemes)) {
  check(text(name).includes(scheme), `${name} does not take the application's links`)
}
check(
  filesBelow(path.join(project, 'android')).some(file => file.endsWith('/ic_notification.png')),
  'the step notification has no icon',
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
