import { isValidElement } from 'react'

/**
 * The client's settings laid over the edition's. Records are merged key by key and lists position by
 * position, so a client changes and adds but never removes. Neither of the two is changed.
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

/** A record or a list. Drawings, functions and plain values are handed on as they are. */
export const isContainer = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !isValidElement(value)
