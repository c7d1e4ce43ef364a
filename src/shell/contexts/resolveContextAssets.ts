import type { EditionAssets } from './contexts'
import { isContainer } from './mergeContexts'

/**
 * Replaces the file names in an edition's contexts with the packaged files. The name of a file that
 * the edition does not package becomes `undefined`, as if it were not set.
 */
export const resolveContextAssets = <Value>(value: Value, assets: EditionAssets): Value =>
  resolve(value, assets) as Value

const resolve = (value: unknown, assets: EditionAssets): unknown => {
  if (!isContainer(value)) return value
  // File names are replaced only as values of a record. A text directly in a list stays a text.
  if (Array.isArray(value)) return value.map(element => resolve(element, assets))
  return Object.fromEntries(
    Object.entries(value).map(([key, held]) => {
      const name = getFileName(held)
      if (name === undefined) return [key, resolve(held, assets)]
      return [key, Object.hasOwn(assets, name) ? assets[name] : undefined]
    }),
  )
}

const packagedFile = /^(.+)\.(?:jpe|jpg|png|heic|mp4|json|gif)$/i
const address = /^[a-z][a-z\d+.-]*:|\//i

/** Returns the name without its extension if the value is the name of a packaged file. */
const getFileName = (value: unknown) =>
  typeof value === 'string' && !address.test(value) ? packagedFile.exec(value)?.[1] : undefined
