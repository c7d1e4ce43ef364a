import { useSelector } from 'react-redux'
import { getDeviceLocale } from '@/device/locale'
import { createLanding } from '../../../local-services/data/staticFiles'
import { getCountryStores, getStoreClientId, getStoreCountry } from './countries'

let mockEdition: string
jest.mock('@/config/build', () => ({
  getPlatform: () => mockEdition,
  getClientId: () => 'whole-edition',
  getBuildValue: (key: string) => (key === 'CLIENT_ID_BR' ? 'brazil' : undefined),
}))
jest.mock('@/device/locale')

const open = (edition: string, region = 'DE') => {
  mockEdition = edition
  jest.mocked(getDeviceLocale).mockReturnValue(region)
}

test.each([
  ['fennrow', undefined, 'NZ', 'AU'],
  ['fennrow', undefined, 'DE', 'GB'],
  ['fennrow', undefined, 'FR', 'FR'],
  ['fennrow', 'BR', 'FR', 'BR'],
  ['lottel', 'GB', 'GB', 'FR'],
  ['pallow', undefined, 'NZ', 'AU'],
  ['marvo', 'FR', 'FR', 'GB'],
])('%s, asked for %s on a device in %s, uses %s', (edition, asked, region, country) => {
  open(edition, region)
  expect(getStoreCountry(asked)).toBe(country)
})

test('a country has its client, or that of the whole edition', () => {
  open('fennrow')
  expect(getStoreClientId('BR')).toBe('brazil')
  expect(getStoreClientId('US')).toBe('whole-edition')
  expect(getCountryStores()![1]).toEqual({ label: 'Brazil', id: 'brazil', value: 'BR' })
  open('marvo')
  expect(getStoreClientId('BR')).toBe('whole-edition')
  expect(getCountryStores()).toBeUndefined()
})

test.each(['fennrow', 'brask', 'lottel', 'dellin', 'jundle'] as const)(
  'the sample landing of %s has slides for each of its countries',
  edition => {
    open(edition)
    const countries = getCountryStores()!.map(({ value }) => value.toLowerCase())
    const slides = createLanding(String)[edition]
    if (!Array.isArray(slides)) expect(Object.keys(slides).sort()).toEqual(countries.sort())
  },
)

// This function is never called: the type check tests it.
export const useMixUp = () =>
  // @ts-expect-error The function of a country is no selector.
  useSelector(getStoreClientId)
