import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { CountryFlag } from './ranking/CountryFlag'
import { LeaderboardEmptyDrawing } from './ranking/LeaderboardEmptyDrawing'
import { Podium } from './ranking/Podium'
import { PodiumSeat } from './ranking/PodiumSeat'
import { RankingList, type RankingListRowProps } from './ranking/RankingList'
import { RankingRow, type RankingRowItem } from './ranking/RankingRow'
import { RankingRowPlaceholderList } from './ranking/RankingRowPlaceholder'

const LONG_NAME = 'Maximiliane-Alexandrine de la Tour du Pin'

const winners = [
  {
    _id: '1',
    title: 'Ann',
    subtitle: '0h 41m 7s',
    pictureUri: samplePicture('ann'),
    country: 'GB',
  },
  { _id: '2', title: LONG_NAME, subtitle: '0h 43m 52s', initials: 'MT', country: 'fr' },
  { _id: '3', title: 'Femi', subtitle: '0h 44m 0s', initials: 'FA', country: 'XX' },
]

const runners: RankingRowItem[] = [
  {
    rank: 4,
    name: LONG_NAME,
    initials: 'MT',
    score: '0h 45m 3s',
    country: 'FR',
    teamUserRank: 'ambassador',
  },
  { rank: 5, name: 'Gus Moor', initials: 'GM', score: '0h 47m 30s', country: 'BR' },
  { name: 'Without place and picture', score: '1h 2m 5s' },
]

const RunnerRow = (props: RankingListRowProps<RankingRowItem>) => (
  <RankingRow isPodiumDisplayed={props.isPodiumDisplayed} item={props.item} withFlag />
)

const team = { name: 'Hill Walkers', emoji: '⛰️', emojiBackgroundColor: '#43a047', score: '1,280' }

const Rankings = () => (
  <Shelf>
    <Example name="List with a podium" width={360}>
      <RankingList
        isScrollable={false}
        items={runners}
        podiumItems={winners}
        rowComponent={RunnerRow}
      />
    </Example>
    <Example name="Podium of one" width={360}>
      <Podium items={winners.slice(0, 1)} />
    </Example>
    <Example name="Seat with an emoji" width={120}>
      <PodiumSeat _id="1" color="#43a047" emoji="⛰️" medalColor="#8B570D" title="Hill Walkers" />
    </Example>
    <Example name="Rows" width={360}>
      <RankingRow item={{ ...team, rank: 1 }} unit="points" withPointsIcon />
      <RankingRow item={{ ...team, rank: 2 }} unit="distance" />
      <RankingRow item={{ ...team, rank: 3 }} unit="climb" withBorder={false} />
    </Example>
    <Example name="While loading" width={360}>
      <RankingRowPlaceholderList />
    </Example>
    <Example height={127} name="Empty" width={219}>
      <LeaderboardEmptyDrawing />
    </Example>
    {['FR', 'br', undefined].map(country => (
      <Example height={32} key={String(country)} name={country ?? 'Default'} width={48}>
        <CountryFlag country={country} />
      </Example>
    ))}
  </Shelf>
)

export const sections: GallerySection[] = [{ name: 'Rankings', render: () => <Rankings /> }]
