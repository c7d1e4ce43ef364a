import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { textOn, useTheme } from '@/theme'
import { ChallengeStatusCard } from '../../page/ChallengeStatusCard'
import { Clock, RankingButton } from '../../page/ranking/rankingViews'
import { useGroupChallengeContribution } from '../../page/useGroupChallengeContribution'
import { TeamsIcon } from '../drawings'
import { useHasTeam } from '../useUserGroupChallenge'
import { TeamRankingHeader } from './TeamRankingHeader'

/** Shows where a team challenge stands, and the result of the member's team. */
export const TeamChallengeCard = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const { groupContribution: contribution, ranking } = useGroupChallengeContribution({
    challenge,
    challengeId: challenge._id,
    challengeSingleCondition: challengeUtils.getSingleCondition(challenge.conditions),
  })
  const state = challengeUtils.getChallengeState(challenge)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  const isAwaited = useSelector(userChallengesSelectors.getUserChallengeLoadingSelector)
  // A payment registers members before they have a team. Only the participation, which loads beside
  // the challenge, tells whether they have one by now.
  const lacksTeam =
    !useHasTeam(challenge) && challengeUtils.isPaidRegistration(challenge.registration)
  const buttons = [
    <TeamRankingButton
      key="ranking"
      challenge={challenge}
      isChallengeFinished={state.startsWith('finished')}
    />,
  ]
  const withPosition = (contributionKey?: string) => (
    <ChallengeStatusCard
      buttons={buttons}
      header={<TeamRankingHeader {...ranking} {...{ contribution, contributionKey }} />}
    />
  )
  const underWay = (text: string, ...further: ReactNode[]) => (
    <ChallengeStatusCard
      buttons={[...further, ...buttons]}
      textContents={[text]}
      title={t('ds-challenges.team.challenge-card.started-not-joined.title')}
    />
  )

  switch (state) {
    case 'not_started_not_registered':
      return (
        <NotStarted text={t('ds-challenges.team.challenge-card.not-started-not-joined.info')} />
      )
    case 'not_started_registered':
      return <NotStarted text={t('ds-challenges.team.progression-card.info')} />
    case 'started_not_registered':
      return underWay(t('ds-challenges.team.challenge-card.started-no-team'))
    case 'started_registered':
      if (lacksTeam && isAwaited) return null
      if (lacksTeam && participation) {
        return underWay(
          t('ds-challenges.team.challenge-card.started-no-team'),
          <SeeAllTeamsButton key="teams" />,
        )
      }
      return contribution
        ? withPosition()
        : underWay(t('ds-challenges.team.challenge-card.started-in-progress.no-activity'))
    case 'finished_finisher':
      return withPosition('ds-challenges.team.challenge-card.joined-finished')
    case 'finished_not_registered':
      return (
        <ChallengeStatusCard
          buttons={buttons}
          textContents={[t('ds-challenges.team.challenge-card.finished')]}
        />
      )
    default:
      return null
  }
}

const NotStarted = ({ text }: { text: string }) => {
  const { grey80 } = useTheme().colors
  return (
    <ChallengeStatusCard
      buttons={[<SeeAllTeamsButton key="teams" />]}
      header={
        <View style={styles.clock}>
          <Clock color={grey80} />
        </View>
      }
      textContents={[text]}
    />
  )
}

const SeeAllTeamsButton = () => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const { grey40, grey80 } = useTheme().colors
  const color = textOn(grey40, grey80)
  return (
    <VekButton
      backgroundColor={grey40}
      buttonStyle={styles.teams}
      icon={<TeamsIcon color={color} />}
      onPress={() => openScreen(ScreenNames.CHALLENGE_TEAM_LIST)}
      title={t('ds-challenges.team-all-button')}
      titleStyle={{ color, marginLeft: 8 }}
      type="round"
    />
  )
}

const TeamRankingButton = ({
  challenge,
  isChallengeFinished,
}: {
  challenge: Challenge
  isChallengeFinished: boolean
}) => {
  const openScreen = useOpenScreen()
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  const openRanking = () =>
    openScreen(ScreenNames.CHALLENGE_RANKING, {
      challengeId: challenge._id,
      challengeSingleCondition: challengeUtils.getSingleCondition(challenge.conditions),
      teamId: participation?.teamChallenge,
      isTeamChallenge: challengeUtils.isTeamChallenge(challenge),
    })
  return (
    <View style={styles.ranking}>
      <RankingButton isFinal={isChallengeFinished} onButtonPress={openRanking} />
    </View>
  )
}

const styles = StyleSheet.create({
  clock: { height: 30, marginBottom: 8, width: 30 },
  teams: { marginTop: 16, width: 200 },
  ranking: { marginVertical: 8, width: '100%' },
})
