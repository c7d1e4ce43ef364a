import { isValidElement } from 'react'

/**
 * Merges the client's settings into the edition's. Records are merged key by key and lists index by
 * index, so a client can change and add settings, and replace them with null, but not leave them
 * out. Neither argument is changed.
 */
export const mergeContexts = (edition: unknown, client: unknown): unknown => {
  if (!isContainer(client)) return client
  const isBaseKept = isContainer(edition) && (Array.isArray(edition) || !Array.isArray(client))
  const base = isBaseKept ? edition : {}
  const merged: Record<string, unknown> =
    Array.isArray(base) || Array.isArray(client) ? (Object.assign([], base) as never) : { ...base }
  for (const [key, value] of Object.entries(client)) {
    if (key !== '__proto__') merged[key] = mergeContexts(merged[key], value)
  }
  return merged
}

/**
 * Whether a value is a record or a list. React elements, functions and primitive values are not.
 */
export const isContainer = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !isValidElement(value)
