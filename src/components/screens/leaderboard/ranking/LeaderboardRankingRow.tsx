import { RankingRow, type RankingRowItem } from './RankingRow'

export interface TappedRow {
  currentRowId?: string
  currentRowParentId?: string
  teamName?: string
  isActiveUser: boolean
}

export interface LeaderboardRankingRowProps {
  item: RankingRowItem
  handleOnPress: (row: TappedRow) => void
  isPodiumDisplayed?: boolean
  sport?: string
  unit?: string
  withBorder?: boolean
}

export const LeaderboardRankingRow = ({ handleOnPress, ...row }: LeaderboardRankingRowProps) => {
  const { _id, isActiveUser = false, name, parent } = row.item
  return (
    <RankingRow
      {...row}
      onPress={() =>
        handleOnPress({
          currentRowId: _id,
          currentRowParentId: parent,
          teamName: name,
          isActiveUser,
        })
      }
      withPointsIcon={row.unit === 'points'}
    />
  )
}
