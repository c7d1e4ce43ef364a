import { getActiveRouteName } from './activeRoute'

const inTab = (...routes: { name: string; params?: object }[]) => ({
  index: 1,
  routes: [{ name: 'other' }, { name: 'tab', state: { routes } }],
})

test.each([
  [undefined, null],
  [inTab({ name: 'list' }, { name: 'details', params: { id: '7' } }), { route: 'details' }],
  [
    inTab({ name: 'details', params: { pageViewType: 'Challenge', id: '7', slug: 'run' } }),
    { route: 'details/7', pageViewType: 'Challenge', id: '7' },
  ],
  [
    inTab({ name: 'articles', params: { pageViewType: 'Collection', category: { slug: 'food' } } }),
    { route: 'articles/food', pageViewType: 'Collection', id: 'food' },
  ],
])('the state %j shows %j', (state, active) => {
  expect(getActiveRouteName(state)).toEqual(active)
})
