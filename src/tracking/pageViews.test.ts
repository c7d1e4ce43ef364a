import { getPageViewProperties } from './pageViews'

const clientId = 'c1'

test.each([
  [
    { pageViewType: 'Article', slug: 'run' },
    { pageViewType: 'Article', slug: 'run' },
  ],
  [
    { pageViewType: 'Collection', id: '7' },
    { pageViewType: 'Collection', CollectionSlug: '7' },
  ],
  [
    { pageViewType: 'Profile', id: '7' },
    { pageViewType: 'Profile', profileId: '7' },
  ],
  [
    { pageViewType: 'paidChallengeCheckout', id: '7' },
    { pageViewType: 'paidChallengeCheckout', challengeId: '7' },
  ],
  [
    { pageViewType: 'Challenge', id: '7' },
    { pageViewType: 'Challenge', _id: '7' },
  ],
  [
    { pageViewType: 'Leaderboard', source: 'More' },
    { pageViewType: 'Leaderboard', source: 'More' },
  ],
  [{ pageViewType: 'Dashboard' }, { pageViewType: 'Dashboard' }],
  [undefined, { pageViewType: 'profileScreen' }],
])('a page with the parameters %j tells %j', (params, properties) => {
  const next = { name: 'profileScreen', params }
  expect(getPageViewProperties({}, next, clientId)).toEqual({ clientId, ...properties })
})

test('the same page, and a record without a type, are no view', () => {
  const next = { name: 'profileScreen', params: { id: '7' } }
  expect(getPageViewProperties({}, next, clientId)).toBeUndefined()
  expect(getPageViewProperties(next, { name: 'profileScreen' }, clientId)).toBeUndefined()
})
