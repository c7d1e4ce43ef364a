import { changeLanguage } from '@/i18n'
import { giveUpWaiting } from '@/start/testing/giveUpWaiting'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { logout, type QelStore } from '@/state'
import { getArticle, getMoreArticlesToShow, initCollections } from './actions'
import { initialState } from './reducer'
import * as selectors from './selectors'
import { getArticlesTags } from './topics'

let store: QelStore
const slice = () => store.getState().article

const load = async () => {
  await store.dispatch(initCollections())
  await new Promise<void>(resolve => {
    const check = () => {
      const { articles, categoriesLoading } = slice()
      if (!articles.loading && !articles.mostViewedArticlesLoading && !categoriesLoading) resolve()
    }
    store.subscribe(check)
    check()
  })
}

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  store = await startStore(1)
})

test('a failed page is asked for again, and nothing after the short one', async () => {
  await load()
  await services.arm('/blog/v2/posts', { status: 500 })
  for (let tries = 0; tries < 6; tries += 1) {
    await Promise.all([
      store.dispatch(getMoreArticlesToShow()),
      store.dispatch(getMoreArticlesToShow()),
    ])
  }
  const log = await services.get<{ query: Record<string, string> }[]>('/dev/requests')
  const offsets = log
    .filter(({ query }) => query.per_page === '10')
    .map(({ query }) => query.offset)
  expect(offsets).toEqual(['0', '10', '10', '20', '30'])
  expect(selectors.getArticles(store.getState())).toHaveLength(34)
})

test.each([
  ['a new read of the collections', load, 10],
  ['a change of language', () => store.dispatch(changeLanguage({ language: 'fr' })), 0],
])('a page that is overtaken by %s is dropped', async (_, overtake, length) => {
  await load()
  await services.arm('/blog/v2/posts', { delay: 1500 })
  await Promise.all([store.dispatch(getMoreArticlesToShow()), overtake()])
  expect(slice().articles.slugs).toHaveLength(length)
  expect(slice().articles).toMatchObject({ loading: false, pager: { page: 0 } })
})

test('a sign-out forgets the articles and their topics, and drops the answers under way', async () => {
  await load()
  await services.arm('/content/collections', { delay: 500 })
  await services.arm('/blog/v2/posts', { delay: 500 })
  const late = [store.dispatch(initCollections()), store.dispatch(getArticle('any'))]
  await store.dispatch(logout())
  await Promise.all(late)
  expect(slice()).toEqual({
    ...initialState,
    resets: expect.any(Number),
    round: expect.any(Number),
  })
})

test('failed collections end the flags; topics show without counts and without a highlight', async () => {
  await services.arm('/content/collections', { status: 500 })
  await load()
  expect(slice().error).toBe(true)
  await load()
  expect(slice().articles.mostViewedArticles).toHaveLength(5)

  // A tag without posts, so that only the category counts request tags.
  const data = [{ _id: 'c', name: 'Empty', wordpressTag: 999 }]
  await services.arm('/content/collections', { body: { data } })
  await services.arm('/blog/v2/tags', { status: 500 })
  await load()
  expect(slice()).toMatchObject({ error: false, articles: { mostViewedArticles: [] } })
  expect(slice().categories).toEqual(data)
})

test('a single article stays out of the latest list, and needs its slug', async () => {
  expect(await store.dispatch(getArticle())).toBeUndefined()
  expect(await store.dispatch(getArticle('no-such-post'))).toBeUndefined()
  expect(await store.dispatch(getArticle('news-from-the-club-house'))).not.toHaveProperty('tag')
  expect(Object.keys(slice().articles.bySlug)).toEqual(['news-from-the-club-house'])
  expect(slice().articles.slugs).toEqual([])
})

test("the tags of a team come from the blog, a country's from the topics file", async () => {
  const teamId = idOf('b', 11)
  expect(await getArticlesTags({ teamId, appLanguage: 'en' })).toBe(',78')
  expect(await getArticlesTags({ teamId, appLanguage: 'de' })).toBe('')
  await expect(getArticlesTags({ country: 'nowhere' })).rejects.toThrow()
})

test('an article that the blog is silent about has failed after 30 seconds', async () => {
  await services.arm('/blog/v2/posts', { delay: 'forever' })
  const timers = jest.spyOn(globalThis, 'setTimeout')
  const article = store.dispatch(getArticle('any'))
  while (!(await services.requests()).some(({ path }) => path === '/blog/v2/posts')) continue
  giveUpWaiting(timers)
  expect(await article).toBeUndefined()
})
