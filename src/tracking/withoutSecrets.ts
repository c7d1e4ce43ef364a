const SECRET_KEYS = new Set(
  [
    'authorization',
    'token',
    'accessToken',
    'streamAppToken',
    'orderSecret',
    'shipping',
    'taxIds',
    'redeemedCode',
    'byCode',
    'codes',
    'code',
  ].map(key => key.toLowerCase()),
)

// Matches whole URLs within a text, and a text that is itself a path. Queries may contain
// apostrophes.
const WEB_ADDRESS = /(?:[a-z][a-z0-9+.-]*:\/|^)\/[^\s"<>\\]+/gi

/**
 * Returns a copy that is safe to send in a crash report: secret fields become "[removed]", and URLs
 * lose their query, which may contain a token.
 */
export function withoutSecrets<T>(value: T): T {
  return copy(value, new Map()) as T
}

function copy(value: unknown, copies: Map<object, unknown>): unknown {
  if (typeof value === 'string') {
    return value.replace(WEB_ADDRESS, address => address.replace(/[?#].*$/s, ''))
  }
  if (typeof value !== 'object' || value === null) return value
  // Reports contain some objects more than once, and some objects contain themselves.
  const known = copies.get(value)
  if (known) return known
  if (Array.isArray(value)) {
    const list: unknown[] = []
    copies.set(value, list)
    for (const item of value) list.push(copy(item, copies))
    return list
  }
  if (value instanceof Error) {
    return copy({ ...value, name: value.name, message: value.message, stack: value.stack }, copies)
  }
  if (value instanceof Date) return value
  const record: Record<string, unknown> = {}
  copies.set(value, record)
  for (const [key, field] of Object.entries(value)) {
    record[key] = SECRET_KEYS.has(key.toLowerCase()) ? '[removed]' : copy(field, copies)
  }
  return record
}
