import { ScreenNames } from '@/config/routes'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { injectMember, type InputsOf } from '@/state'
import { useTheme } from '@/theme'
import { TeamFeedProvider } from '../feed/TeamFeedProvider'
import { TeamFeedBody } from './TeamFeedBody'

type Props = InputsOf<typeof injectMember> & ScreenProps<typeof ScreenNames.TEAM_FEED>

/** The wall of the member's team. */
const Screen = ({ route, userSubTeam }: Props) => {
  const { colors } = useTheme()
  const { activityId } = readParams(route, { activityId: 'text' })
  return (
    <ScreenContainer>
      <ScreenHeader buttonColor={colors.grey80} fillOpacity={0.5} withBack />
      <TeamFeedProvider>
        <TeamFeedBody
          deeplinkActivityId={activityId}
          groupLogo={userSubTeam?.display?.logo}
          groupName={userSubTeam?.name ?? ''}
        />
      </TeamFeedProvider>
    </ScreenContainer>
  )
}

export const TeamFeedScreen = defineScreen(ScreenNames.TEAM_FEED, injectMember(Screen))
