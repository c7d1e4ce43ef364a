const { existsSync, readdirSync, readFileSync } = require('node:fs')
const { join } = require('node:path')

/**
 * @typedef {Record<string, string>} Values
 * @typedef {object} BuildConfiguration
 * @property {Values} values
 * @property {{ stage: Values, production: Values }} services base URLs of our own services
 * @property {Record<string, Values>} [editions] the values of every edition: development and test
 *   builds hold them to switch between editions
 */

/** The file in a generated native project with the settings that it was generated with. */
exports.SETTINGS_FILE = 'build-settings.json'

/**
 * Returns the settings that choose a build, from environment variables. Gradle and Xcode evaluate
 * the configuration again, often without the shell's variables: then the settings come from the
 * generated project.
 * @returns {{ EDITION?: string, VALUES?: string, BUILD_TYPE?: string }}
 */
exports.readSettings = () => {
  const command = process.argv.join(' ')
  if (/getAppConfig\.js |export:embed |run:(android|ios)/.test(command)) {
    const system = /EXConstants|--platform ios|run:ios/.test(command) ? 'ios' : 'android'
    const file = join(__dirname, '..', system, exports.SETTINGS_FILE)
    if (existsSync(file)) return JSON.parse(readFileSync(file, 'utf8'))
  }
  const { EDITION, VALUES, BUILD_TYPE } = process.env
  return { EDITION, VALUES, BUILD_TYPE }
}

/**
 * Returns the values of a build: those of an environment, overridden by those of an edition. The
 * settings VALUES and EDITION choose the two files.
 * @returns {BuildConfiguration}
 */
exports.readBuildConfiguration = () => {
  const { EDITION = 'fennrow', VALUES = 'local' } = exports.readSettings()
  const { EXPO_PUBLIC_TEST_BUILD, NODE_ENV } = process.env
  const { services, ...environment } = readValues('environments', VALUES)
  const isProduction = environment.ENVIRONMENT === 'production'
  // NODE_ENV alone is not enough, because Gradle and Xcode leave it unset.
  const canSwitchEditions = !isProduction && (NODE_ENV !== 'production' || EXPO_PUBLIC_TEST_BUILD)
  // Only builds that can switch editions offer test cards.
  if (!canSwitchEditions) delete environment.CARD_SIMULATOR_URL
  return {
    values: { ...environment, ...readValues('editions', EDITION) },
    services: {
      stage: isProduction ? readValues('environments', 'stage').services : services,
      production: isProduction ? services : readValues('environments', 'production').services,
    },
    editions: canSwitchEditions
      ? Object.fromEntries(names('editions').map(id => [id, readValues('editions', id)]))
      : undefined,
  }
}

/** Secrets must not be in any file, so the build reads them from environment variables. */
exports.readSecrets = () => ({ SECRETKEY_ELICENCE: process.env.SECRETKEY_ELICENCE })

const readValues = (folder, name) => {
  if (!names(folder).includes(name)) {
    throw new Error(`No ${folder} called "${name}": choose one of ${names(folder).join(', ')}.`)
  }
  const text = readFileSync(join(__dirname, folder, `${name}.json`), 'utf8')
  // A phone reaches the local services under another address than a browser on the same machine.
  // Only the host changes: crash reports have a key in front of it.
  const { LOCAL_SERVICES_URL = LOCAL_HOST } = process.env
  return JSON.parse(text.replaceAll(LOCAL_HOST, LOCAL_SERVICES_URL.replace('http://', '')))
}

const LOCAL_HOST = 'localhost:4400'

const names = folder =>
  readdirSync(join(__dirname, folder)).map(file => file.replace(/\.json$/, ''))
