import type { Client } from '@/engine/utils/records'

import { idOf } from './sample'

const link = (title: string, params: object) => ({
  type: 'ExternalLink',
  params: { title, link: 'more.needhelp.link', ...params },
})

const teamEntries = ['ChangeGroup', 'Leaderboard', 'TeamFeed', 'TeamPushNotification']

/**
 * Menu entries that only the product editions have: clubs, a magazine, and countries to choose
 * from.
 */
const productEntries = ['CountryStore', 'FennrowClub', 'MyClub', 'OnBoardingClub', 'PaperMagazine']

/**
 * Editions whose More menu differs. `without` lists entries whose screens the edition lacks, `adds`
 * lists entries of its own.
 */
const editions = [
  {
    name: 'Dellin',
    without: [...teamEntries, 'Unities'],
    adds: [link('more.events.title', { icon: 'dellin' })],
  },
  {
    name: 'Pembly',
    without: ['Rewards'],
    adds: [link('blog.index.title', { screen: 'tabExplorerScreen', iconName: 'book' })],
  },
  { name: 'Corvid', without: [...teamEntries, 'Unities'] },
  {
    name: 'Jundle',
    adds: [link('more.playlist.title', { icon: 'playlist' })],
  },
  {
    name: 'Gallivo',
    adds: [
      link('more.coaching.title', { icon: 'coaching' }),
      link('more.community.title', { icon: 'oneSaxby' }),
      link('more.about.title', { icon: 'gallivo' }),
    ],
  },
]

/** Copies of the Demo client for the editions whose More menu differs. Their ids start at 5. */
export const editionClients = (demo: Client): Client[] =>
  editions.map(({ name, ...menu }, position) => ({
    ...withMenu(demo, menu),
    _id: idOf('c', 5 + position),
    url: `https://${name.toLowerCase()}.example`,
    display: { ...demo.display, name },
  }))

interface MenuChanges {
  without?: string[]
  adds?: ReturnType<typeof link>[]
}

/**
 * Returns the client with the More menu of a client edition. Without a team feed, it offers no push
 * messages about posts.
 */
export const withMenu = (client: Client, { adds = [], without = [] }: MenuChanges): Client => {
  const { app, notificationsConfig } = client.features ?? {}
  const moreFeatures = app?.moreFeatures?.map((section, index, sections) => ({
    ...section,
    features: [
      ...(index === sections.length - 1 ? adds : []),
      ...leaveOut(section.features, [...without, ...productEntries]),
    ],
  }))
  const push = notificationsConfig?.push?.filter(
    topic => topic !== 'teamMessage' || !without.includes('TeamFeed'),
  )
  return {
    ...client,
    features: {
      ...client.features,
      app: { ...app, moreFeatures },
      notificationsConfig: { ...notificationsConfig, push },
    },
  }
}

interface Entry {
  type: string
  params?: { features?: Entry[] }
}

const leaveOut = <Given extends Entry>(entries: Given[] = [], types: string[]): Given[] =>
  entries
    .filter(({ type }) => !types.includes(type))
    .map(entry => {
      const inner = entry.params?.features
      return inner ? { ...entry, params: { features: leaveOut(inner, types) } } : entry
    })
