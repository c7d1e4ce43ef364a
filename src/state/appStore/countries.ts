import { getBuildValue, getClientId, getPlatform } from '@/config/build'
import { getDeviceLocale } from '@/device/locale'

export interface CountryStore {
  label: string
  /** id of the client that the country's members belong to */
  id: string | undefined
  /** ISO 3166-1 alpha-2 */
  value: string
}

/** The countries of each edition that serves several clients. The first one stands in for unknown ones. */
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

/** Nothing for an edition with one client alone. */
export const getCountryStores = (): CountryStore[] | undefined => {
  const countries = countriesByEdition[getPlatform() ?? '']
  return (
    countries &&
    Object.entries(countries).map(([value, label]) => ({ label, id: clientIdOf(value), value }))
  )
}

/**
 * Two selectors have the names of the functions below, and `useSelector` takes any function of one
 * argument. It infers from the last signature, so this one makes the mix-up a type error.
 */
interface OfCountry<Result> {
  (country?: string | null): Result
  (state: { isNoSelector: true }, nothing: never): Result
}

/** The country to use: the one asked for, else that of the device, where the edition serves it. */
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
