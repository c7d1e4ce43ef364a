import { useState } from 'react'
import { Pressable } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, isFlagSet, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import { getConnectedUser } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { OpenedChallengeGate } from '../OpenedChallengeGate'
import { KebabIcon } from './drawings'
import { MyTeamDetails } from './myTeam/MyTeamDetails'
import { TeamOptionsModal } from './myTeam/TeamOptionsModal'
import { useBackToChallenge } from './useBackToChallenge'
import { getIsTeamAwaited, useLoadTeam, useUserGroupChallenge } from './useUserGroupChallenge'

type Props = ScreenProps<typeof ScreenNames.CHALLENGE_MY_TEAM>

const Screen = ({ route }: Props) => (
  <OpenedChallengeGate>
    {challenge => <MyTeam challenge={challenge} route={route} />}
  </OpenedChallengeGate>
)

const MyTeam = ({
  challenge,
  route: { params },
}: Pick<Props, 'route'> & { challenge: Challenge }) => {
  const t = useTranslation()
  const styles = useStyles()
  const { white } = useTheme().colors
  const team = useUserGroupChallenge(challenge)
  const load = useLoadTeam(challenge._id)
  const backToChallenge = useBackToChallenge(challenge)
  const isAwaited = useSelector(getIsTeamAwaited)
  const isLoading = useSelector(userChallengesSelectors.getIsUserGroupChallengeLoadingSelector)
  const isLeader = challengeUtils.isUserLeaderOfGroup(team, useSelector(getConnectedUser))
  const [areOptionsOpen, setAreOptionsOpen] = useState(false)

  return (
    <ScreenContainer>
      <ScreenHeader
        rightComponent={
          isLeader && (
            <Pressable
              aria-label={t('ds-challenges.team.options')}
              hitSlop={10}
              onPress={() => setAreOptionsOpen(true)}
              role="button"
              style={styles.options}
            >
              <KebabIcon color={white} height={16} />
            </Pressable>
          )
        }
        title={team?.name}
        withBack
      />
      {team && !isLoading ? (
        <ScreenScrollViewContainer
          refreshControl={
            <PullToRefresh
              buttonPosition={{ right: 20, top: 8 }}
              onRefresh={load}
              refreshing={false}
            />
          }
        >
          <MyTeamDetails
            {...{ challenge, isLeader, team }}
            screenEntryPoint={params?.screenEntryPoint}
          />
        </ScreenScrollViewContainer>
      ) : (
        <LoadState hasFailed={!team && !isAwaited} onRetry={load} />
      )}
      {isFlagSet(params?.shouldDisplayGoToChallenge) && (
        <VekButton
          buttonStyle={styles.back}
          onPress={backToChallenge}
          title={t('ds-challenges.team.back-to-challenge')}
          type="round"
        />
      )}
      <TeamOptionsModal isVisible={areOptionsOpen} onCloseModal={() => setAreOptionsOpen(false)} />
    </ScreenContainer>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  options: {
    alignItems: 'center',
    backgroundColor: colors.grey60,
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  back: { alignSelf: 'center', height: 55, marginVertical: 16, width: '90%' },
}))

export const ChallengeMyTeamScreen = defineScreen(ScreenNames.CHALLENGE_MY_TEAM, Screen)
