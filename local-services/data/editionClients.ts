import type { Client } from '@/engine/utils/records'

import { idOf } from './sample'

const link = (title: string, params: object) => ({
  type: 'ExternalLink',
  params: { title, link: 'more.needhelp.link', ...params },
})

const groupEntries = ['ChangeGroup', 'Leaderboard', 'TeamFeed', 'MyClub']
const productEntries = ['FennrowClub', 'PaperMagazine']

/** Each with the entries of the More menu whose screens its edition lacks, and with those that it adds. */
const editions = [
  {
    name: 'Dellin',
    without: [...groupEntries, 'Unities'],
    adds: [link('more.events.title', { icon: 'dellin' })],
  },
  {
    name: 'Pembly',
    without: ['Rewards', 'OnBoardingClub'],
    adds: [link('blog.index.title', { screen: 'tabExplorerScreen', iconName: 'book' })],
  },
  { name: 'Corvid', without: [...groupEntries, 'OnBoardingClub', 'Unities'], adds: [] },
  {
    name: 'Jundle',
    without: ['MyClub', 'OnBoardingClub'],
    adds: [link('more.playlist.title', { icon: 'playlist' })],
  },
  {
    name: 'Gallivo',
    without: ['OnBoardingClub'],
    adds: [
      link('more.coaching.title', { icon: 'coaching' }),
      link('more.community.title', { icon: 'oneSaxby' }),
      link('more.about.title', { icon: 'gallivo' }),
    ],
  },
]

/** The first client again, for the editions whose More menu differs. Their ids follow from 5 on. */
export const editionClients = (demo: Client): Client[] =>
  editions.map(({ adds, name, without }, position) => {
    const sections = demo.features?.app?.moreFeatures ?? []
    const moreFeatures = sections.map((section, index) => ({
      ...section,
      features: [
        ...(index === sections.length - 1 ? adds : []),
        ...leaveOut(section.features, [...without, ...productEntries]),
      ],
    }))
    return {
      ...demo,
      _id: idOf('c', 5 + position),
      url: `https://${name.toLowerCase()}.example`,
      display: { ...demo.display, name },
      features: { ...demo.features, app: { ...demo.features?.app, moreFeatures } },
    }
  })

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
