/**
 * Returns what a server has sent, but reuses the parts of `held` that are deeply equal. So a
 * response only re-renders what it changes.
 */
export const keepEqual = <Value>(held: unknown, sent: Value): Value => {
  if (!isBranch(held) || !isBranch(sent) || Array.isArray(held) !== Array.isArray(sent)) return sent
  const parts = Object.entries(sent).map(
    ([key, part]) => [key, keepEqual(held[key], part)] as const,
  )
  const isSame =
    parts.length === Object.keys(held).length &&
    parts.every(([key, part]) => key in held && Object.is(held[key], part))
  if (isSame) return held as Value
  return (Array.isArray(sent) ? parts.map(([, part]) => part) : Object.fromEntries(parts)) as Value
}

/** A list or a plain record, but no date or file. */
const isBranch = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || Object.prototype.toString.call(value) === '[object Object]'
