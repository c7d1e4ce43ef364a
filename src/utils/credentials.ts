import { AsyncStorageConstants } from '@/config/storageKeys'
import { secureStorage } from '@/device/secureStorage'

export interface StoredCredentials {
  /** The member's user id. */
  id: string
  /** The access token, sent as it is with every request. */
  token: string
}

const key = AsyncStorageConstants.CREDENTIALS

/**
 * Returns whether a request can be sent with these credentials. Others would fail on the phone,
 * before any server could refuse them.
 */
export const areCredentialsFit = (given: {
  id?: unknown
  token?: unknown
}): given is StoredCredentials =>
  isPrintable(given.id, 200) &&
  given.id !== '.' &&
  given.id !== '..' &&
  isPrintable(given.token, 8000)

const isPrintable = (value: unknown, longest: number) =>
  typeof value === 'string' && value.length <= longest && /^[ -~]+$/.test(value)

/** Replaces the stored credentials. Rejects on a failure, after which the old ones are gone too. */
export const setCredentials = async ({ id, token }: StoredCredentials): Promise<void> => {
  // Removed first, so that no request is sent with the previous member's token.
  await secureStorage.removeItem(key)
  await secureStorage.setItem(key, JSON.stringify({ id, token }))
}

/** Rejects with a SyntaxError when the stored text is damaged. */
export const getCredentials = async (): Promise<StoredCredentials | undefined> => {
  const stored = await secureStorage.getItem(key)
  return stored ? parse(stored) : undefined
}

/**
 * Returns the access token. It reads the storage at every call, so that signing in or out takes
 * effect with the next request.
 */
export const getToken = async (): Promise<string | undefined> => {
  const credentials = await getCredentials()
  return credentials && areCredentialsFit(credentials) ? credentials.token : undefined
}

export const removeCredentials = (): Promise<void> => secureStorage.removeItem(key)

const parse = (stored: string): StoredCredentials => {
  try {
    return JSON.parse(stored)
  } catch {
    // The parser's own message quotes the text, token included.
    throw new SyntaxError('The stored credentials are damaged')
  }
}
