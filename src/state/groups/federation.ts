import { env, getEnvironment } from '@/config/build'
import { fetchJson } from '@/device/fetchJson'

// These requests carry no token. Their errors contain the URL, with a name or an e-mail address in
// it, so callers must keep them out of logs and actions.

export interface FederationAnswer {
  /** "OK" when the federation knows the person. */
  status?: string
  userGroup?: { groupCode?: string }
}

export interface Licensee {
  firstName: string
  lastName: string
  license: string
}

export const fetchLicense = ({ firstName, lastName, license }: Licensee) =>
  ask('/wexa/usergroup', { firstName, lastName, license })

/** `domain` is the whole e-mail address. */
export const fetchGroupByEmail = ({ clientId, domain }: { clientId: string; domain: string }) =>
  ask('/whitelisteddomains/usergroup', { clientId, domain })

/** Returns the group code that a lookup has found, or undefined if it found none or failed. */
export const findGroupCode = (lookup: Promise<FederationAnswer>) =>
  lookup
    .then(({ status, userGroup }) => (status === 'OK' ? userGroup?.groupCode : undefined))
    .catch(() => undefined)

const ask = async (path: string, values: Record<string, string>) => {
  const query = Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')
  const base = env.FEDERATION_PROXY_PATH[getEnvironment()]
  return fetchJson<FederationAnswer>(`${base}${path}?${query}`)
}
