/** The parts of a ranking that other screens use too. */
export { AmbassadorBadge, AmbassadorMark } from './ranking/AmbassadorBadge'
export { StickyCard } from './ranking/containers'
export { CountryFlag } from './ranking/CountryFlag'
export { Podium } from './ranking/Podium'
export type { PodiumEntry } from './ranking/PodiumSeat'
export { RankingList, type RankingListRowProps } from './ranking/RankingList'
export { RankingRow } from './ranking/RankingRow'
export { appendPage } from './view/useRankingPages'
