/** @jest-environment node */
import { algoliasearch } from 'algoliasearch'
import { connect } from 'getstream'

import type { Reward } from '@/engine/utils/records'

import { idOf } from './data/sample'
import { tokenOf } from './requests'
import { runLocalServices } from './testServer'

const ann = idOf('a', 1)
const annsTeam = idOf('b', 11)
const annsToken = tokenOf({ _id: ann })
const client = idOf('c', 1)

const server = runLocalServices()

test('the search client finds the rewards of a category that can be had', async () => {
  const url = `${new URL(server.url).host}/search`
  const search = algoliasearch('local', 'key', {
    hosts: [{ url, protocol: 'http', accept: 'readWrite' }],
  })
  const { hits } = await search.searchSingleIndex<Reward>({
    indexName: 'rewards',
    searchParams: {
      query: '',
      hitsPerPage: 1000,
      filters: 'available AND categories:gear AND NOT challenge',
      facetFilters: [`clients:${client}`],
    },
  })
  expect(hits).not.toEqual([])
  for (const { available, categories } of hits) {
    expect({ available, categories }).toEqual({
      available: true,
      categories: expect.arrayContaining(['gear']),
    })
  }
})

test('the activity-feed client pages, posts, comments and deletes', async () => {
  const { token } = await server.get<{ token: string }>(
    `/users/users/${ann}/token/stream`,
    annsToken,
  )
  const connection = connect('key', token, 'app', { urlOverride: { api: `${server.url}/stream/` } })
  const feed = connection.feed(client, `group_${annsTeam}`)

  const readAll = async (before?: string): Promise<string[]> => {
    const { results, next } = await feed.get({ limit: 10, id_lt: before })
    const ids = results.map(({ id }) => id)
    return next ? [...ids, ...(await readAll(ids.at(-1)))] : ids
  }
  const ids = await readAll()
  expect(ids).toHaveLength(25)
  expect(ids).toEqual([...new Set(ids)].sort().reverse())

  const post = await feed.addActivity({ actor: `SU:${ann}`, verb: 'post', object: 'Hello' })
  await connection.reactions.add('comment', post.id, { text: 'Hello yourself' })
  const options = { withReactionCounts: true, withRecentReactions: true }
  expect(await feed.getActivityDetail(post.id, options)).toMatchObject({
    results: [
      {
        id: post.id,
        object: 'Hello',
        actor: { id: ann, data: { name: 'Ann Lee' } },
        reaction_counts: { comment: 1 },
        latest_reactions: { comment: [{ user: { id: ann }, data: { text: 'Hello yourself' } }] },
      },
    ],
  })

  await feed.removeActivity(post.id)
  expect(await readAll()).toEqual(ids)
  await expect(feed.removeActivity(ids.at(-1)!)).rejects.toThrow('another member')

  await server.post('/dev/reset')
  expect(await readAll()).toEqual(ids)
})
