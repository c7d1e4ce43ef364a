import { ScreenNames } from '@/config/routes'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { LeaderboardView } from './view/LeaderboardView'
import { LEADERBOARD_TYPES, OF_ONE_GROUP } from './view/setUp'

const Screen = ({ route }: ScreenProps<typeof ScreenNames.GENERAL_LEADERBOARD>) => {
  const { subTeamId, teamName } = readParams(route, { subTeamId: 'text', teamName: 'text' })
  return (
    <LeaderboardView
      {...(subTeamId ? OF_ONE_GROUP : undefined)}
      leaderboardType={LEADERBOARD_TYPES.GENERAL}
      subTeamId={subTeamId}
      title={teamName}
    />
  )
}

export const GeneralLeaderboardScreen = defineScreen(ScreenNames.GENERAL_LEADERBOARD, Screen)
