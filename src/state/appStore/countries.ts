import { getBuildValue, getClientId, getPlatform } from '@/config/build'
import { getDeviceLocale } from '@/device/locale'

export interface CountryStore {
  label: string
  /** id of the client that the country's members belong to */
  id: string | undefined
  /** ISO 3166-1 alpha-2 */
  value: string
}

/**
 * The countries of each edition that serves several clients. Unknown countries use the client of
 * the first one.
 */
const countriesByEdition: Record<string, Record<string, string> | undefined> = {
  fennrow: {
    AU: 'Australia & New Zealand',
    BR: 'Brazil',
    FR: 'France',
    GB: 'United Kingdom',
    RO: 'Romania',
  },
  brask: { FR: 'France', GB: 'United Kingdom' },
  lottel: { FR: 'France' },
  dellin: { FR: 'France' },
  pallow: { AU: 'Australia' },
  jundle: { US: 'United States' },
}

/** Returns undefined for an edition with a single client. */
export const getCountryStores = (): CountryStore[] | undefined => {
  const countries = countriesByEdition[getPlatform() ?? '']
  return (
    countries &&
    Object.entries(countries).map(([value, label]) => ({ label, id: clientIdOf(value), value }))
  )
}

/**
 * Two selectors have the same names as the functions below, and `useSelector` accepts any function
 * of one argument. TypeScript infers from the last overload, so that one turns a mix-up into a type
 * error.
 */
interface OfCountry<Result> {
  (country?: string | null): Result
  (state: { isNoSelector: true }, nothing: never): Result
}

/**
 * Returns the given country, or otherwise the device's, if the edition serves it. If not, returns
 * the edition's only country or "GB".
 */
export const getStoreCountry: OfCountry<string> = (country?: unknown) => {
  const codes = getCountryStores()?.map(({ value }) => value) ?? []
  if (codes.length === 1) return codes[0] as string
  const wanted = (country as string | undefined) || getDeviceLocale('region')
  // New Zealand shares Australia's client.
  const served = wanted === 'NZ' ? 'AU' : wanted
  return codes.includes(served) ? served : 'GB'
}

export const getStoreClientId: OfCountry<string | undefined> = (country?: unknown) => {
  const stores = getCountryStores()
  if (!stores) return getClientId()
  return (stores.find(({ value }) => value === country) ?? stores[0])?.id
}

const clientIdOf = (country: string) => getBuildValue(`CLIENT_ID_${country}`) ?? getClientId()
