// Looks into exported bundles, and ends with an error where one is not as it should be.
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

export const filesBelow = directory =>
  readdirSync(directory, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => path.join(entry.parentPath, entry.name))

/** The code of a bundle as one text. */
export const readCode = directory =>
  filesBelow(directory)
    .filter(file => /\.(js|hbc)$/.test(file))
    .map(file => readFileSync(file, 'utf8'))
    .join('\n')

/**
 * Checks that a bundle contains no icon package: a single import would add thousands of icons, so
 * outlines are copied instead. One package is found by the names of its icons, the other by its
 * folder.
 */
export const checkIconPackages = (code, name) =>
  check(!/\bmdi[A-Z]|temaki/.test(code), `the ${name} bundle contains an icon package`)

export const TEST_CARDS = /Test payment|Test card that|card-simulator/

export const checkNoTestCards = (code, name) =>
  check(!TEST_CARDS.test(code), `the ${name} bundle contains the test cards`)

export function check(isRight, problem) {
  if (isRight) return
  process.stderr.write(`Wrong: ${problem}.\n`)
  process.exit(1)
}
