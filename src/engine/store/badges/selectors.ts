import type { BadgeListName, BadgesState } from './reducer'

interface State {
  badges: BadgesState
}

const listSelectors = (list: BadgeListName) => ({
  list: ({ badges }: State) => badges?.[list],
  data: ({ badges }: State) => badges?.[list]?.data ?? null,
  count: ({ badges }: State) => badges?.[list]?.meta?.count ?? null,
  totalCount: ({ badges }: State) => badges?.[list]?.meta?.badgeCount ?? null,
  skip: ({ badges }: State) => badges?.[list]?.meta?.skip ?? null,
  hasNext: ({ badges }: State) => badges?.[list]?.meta?.hasNext === true,
  error: ({ badges }: State) => badges?.[`${list}Error`],
  userId: ({ badges }: State) => badges?.[`${list}UserId`],
})

const standard = listSelectors('userStandardBadges')
const all = listSelectors('userAllBadges')
const race = listSelectors('userRaceBadges')

export const badgesSelectors = {
  userStandardBadgesSelector: standard.list,
  userStandardBadgesDataSelector: standard.data,
  userStandardBadgesCountSelector: standard.count,
  userStandardBadgesTotalCountSelector: standard.totalCount,
  userStandardBadgesSkipSelector: standard.skip,
  userStandardBadgesHasNextSelector: standard.hasNext,
  userStandardBadgesErrorSelector: standard.error,
  userStandardBadgesUserIdSelector: standard.userId,
  userAllBadgesSelector: all.list,
  userAllBadgesDataSelector: all.data,
  userAllBadgesCountSelector: all.count,
  userAllBadgesTotalCountSelector: all.totalCount,
  userAllBadgesSkipSelector: all.skip,
  userAllBadgesHasNextSelector: all.hasNext,
  userAllBadgesErrorSelector: all.error,
  userAllBadgesUserIdSelector: all.userId,
  userRaceBadgesSelector: race.list,
  userRaceBadgesDataSelector: race.data,
  userRaceBadgesCountSelector: race.count,
  userRaceBadgesTotalCountSelector: race.totalCount,
  userRaceBadgesSkipSelector: race.skip,
  userRaceBadgesHasNextSelector: race.hasNext,
  userRaceBadgesErrorSelector: race.error,
  userRaceBadgesUserIdSelector: race.userId,
}
