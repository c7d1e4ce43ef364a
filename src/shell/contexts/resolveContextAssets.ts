import type { EditionAssets } from './contexts'
import { isContainer } from './mergeContexts'

/**
 * Puts the packaged files in place of their names, wherever a record holds one. A name that the
 * edition does not package gives nothing, as if it were not set.
 */
export const resolveContextAssets = <Value>(value: Value, assets: EditionAssets): Value =>
  resolve(value, assets) as Value

const resolve = (value: unknown, assets: EditionAssets): unknown => {
  if (!isContainer(value)) return value
  // A name that stands in a list by itself is a text like any other there.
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

/** The name without its ending, when the value names a packaged file. */
const getFileName = (value: unknown) =>
  typeof value === 'string' && !address.test(value) ? packagedFile.exec(value)?.[1] : undefined
