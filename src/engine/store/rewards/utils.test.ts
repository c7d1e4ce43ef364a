import { formatRewardData, formatRewardsData, getRewardSearchOptions } from './utils'

test.each([
  [undefined, 'available AND NOT challenge AND NOT charity', []],
  [
    { category: 'gear', clientId: 'c42', platform: 'fennrow' },
    'available AND categories:gear AND NOT challenge AND NOT charity',
    ['clients:c42'],
  ],
  [{ available: false, category: 'race' }, 'categories:race AND NOT challenge AND NOT charity', []],
  [{ available: null, category: '', clientId: '' }, 'NOT challenge AND NOT charity', []],
])('search options for %j', (filter, filters, facetFilters) => {
  const given = { hitsPerPage: 20, page: 0, filters: 'old', facetFilters: ['old'] }
  expect(getRewardSearchOptions(given, filter)).toEqual({
    hitsPerPage: 20,
    page: 0,
    filters,
    facetFilters,
  })
})

test('a reward takes its texts from the language, the default language, then the plain entry', () => {
  const fr = { title: 'Maillot', brand: '' }
  const reward = {
    _id: 'e1',
    display: { title: 'Shirt', brand: 'Plain', offer: '', fr, en: { brand: 'English' } },
  }
  const formatted = formatRewardData(reward as never, { language: 'fr' })
  expect(formatted).toMatchObject({ title: 'Maillot', brand: 'English', offer: '', fr })
  expect(formatted!.display).toBe(reward.display)
  expect(formatRewardData(reward as never)).toMatchObject({ title: 'Shirt', brand: 'English' })

  const plain = { _id: 'e2' }
  expect(formatRewardData(plain)).toBe(plain)
  expect(formatRewardData(null)).toBeNull()
  expect(formatRewardsData({ hits: [reward as never, plain as never], nbHits: 2 })).toMatchObject({
    hits: [{ brand: 'English' }, plain],
    nbHits: 2,
  })
  expect(Object.keys(formatRewardsData())).toEqual(['hits', 'nbHits', 'nbPages', 'page'])
})
