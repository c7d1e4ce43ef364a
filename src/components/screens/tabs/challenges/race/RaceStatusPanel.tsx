import { memo, useCallback, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ShareRaceButton } from '@/components/screens/share'
import { drawing } from '@/design-system/vek-icons/drawing'
import { rankingsActions, rankingsSelectors, userChallengesSelectors } from '@/engine/store'
import { challengeConstants, challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import {
  getConnectedUser,
  getStoreClientId,
  useLocale,
  useQelDispatch,
  type RootState,
} from '@/state'
import { useTheme } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { formatRaceText } from '@/utils/raceText'
import { congratulate } from '../congratulate'
import { ChallengeStatusCard } from '../page/ChallengeStatusCard'
import { CompleteCard } from '../page/CompleteCard'
import { RaceRankingsButton, RaceResultsButton } from './raceButtons'
import { formatPosition, formatRaceTime } from './raceTexts'

const { State } = challengeConstants

/**
 * Shows where a race stands for the member. Render it for races only, since it loads the member's
 * row of the ranking at once.
 */
export const RaceStatusPanel = memo(function RaceStatusPanel({
  challenge,
}: {
  challenge: Challenge
}) {
  const t = useTranslation()
  const { colors } = useTheme()
  const language = useLocale()
  const ownName = useSelector((state: RootState) => getConnectedUser(state).first_name)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  const challengeId = challenge._id
  const { hasFailed, load, row } = useOwnRow(challengeId)

  const state = challengeUtils.getChallengeState(challenge)
  const isOver = state === State.FINISHED_FINISHER
  const hasFinished =
    isOver ||
    state === State.STARTED_FINISHER ||
    challengeUtils.isFinisher(participation ?? undefined)
  if (hasFinished && !row && !hasFailed) return <ChallengeStatusCard header={<Spinner />} />

  const rankings = (
    <RaceRankingsButton
      key="rankings"
      challengeId={challengeId}
      title={t('ds-challenges.race.panel_ranking_tmp')}
    />
  )
  const results = <RaceResultsButton key="results" challengeId={challengeId} />
  const ended = t('ds-challenges.race.panel_finished')

  switch (state) {
    case State.NOT_STARTED_REGISTERED:
      return (
        <ChallengeStatusCard
          header={
            <View style={styles.drawing}>
              <StartFlag color={colors.grey80} />
            </View>
          }
          textContents={[t('ds-challenges.race.panel_ranking_soon')]}
        />
      )
    case State.STARTED_NOT_REGISTERED:
    case State.STARTED_REGISTERED:
      return (
        <ChallengeStatusCard
          buttons={[rankings]}
          textContents={[t('ds-challenges.race.panel_go_run')]}
          title={t('ds-challenges.race.panel_dday')}
        />
      )
    case State.STARTED_FINISHER:
    case State.FINISHED_FINISHER: {
      const isRanked = Boolean(row?.duration)
      const sentence = t(
        isOver
          ? 'ds-challenges.race.panel_final_general_position'
          : 'ds-challenges.race.panel_current_position',
        {
          position: formatPosition(row?.duration?.rankDesc, language),
          time: formatRaceTime(row?.duration?.score),
        },
      )
      return (
        <ChallengeStatusCard
          buttons={[
            !row && <LoadState key="failure" hasFailed onRetry={load} style={styles.failure} />,
            isOver ? results : rankings,
            isRanked && (
              <ShareRaceButton
                key="share"
                challengeId={challengeId}
                entryPoint={mixpanelValues.CHALLENGE_PAGE}
              />
            ),
          ]}
          header={<RaceFinisherAvatar />}
          textContents={isRanked ? [formatRaceText(sentence)] : []}
          title={congratulate(
            t,
            'ds-challenges.race.panel_congratulation',
            row?.user?.firstName || ownName,
          )}
          titleStyle={[styles.congratulation, isOver && styles.tight]}
        />
      )
    }
    case State.FINISHED_NOT_FINISHER:
      return (
        <ChallengeStatusCard
          buttons={[results]}
          textContents={[ended, t('ds-challenges.race.panel_no_finisher')]}
        />
      )
    case State.FINISHED_NOT_REGISTERED:
      return <ChallengeStatusCard buttons={[results]} textContents={[ended]} />
    default:
      return null
  }
})

export const RaceFinisherAvatar = () => {
  const user = useSelector(getConnectedUser)
  return (
    <CompleteCard
      containerStyle={styles.avatar}
      firstName={user.first_name}
      img={require('@/assets/img/laurel.png')}
      lastName={user.last_name}
      picture={user.picture ?? ''}
    />
  )
}

const useOwnRow = (challengeId: string) => {
  const dispatch = useQelDispatch()
  const clientId = useSelector(getStoreClientId)
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const row = useSelector(rankingsSelectors.userChallengeRankingSelector)
  const hasFailed = useSelector(rankingsSelectors.userChallengeRankingErrorSelector)
  const load = useCallback(() => {
    if (!clientId || !userId) return
    const query = { challengeId, clientId, rankingType: 'users', userId }
    dispatch(rankingsActions.loadUserChallengeRanking(query))
  }, [challengeId, clientId, dispatch, userId])
  const isOpening = useRef(true)
  // Runs before the first paint, since the store may still contain the failure of the last visit.
  useLayoutEffect(() => {
    // A member who had no result at the last visit may have finished since.
    const isOutdated = isOpening.current && row && !row.duration
    isOpening.current = false
    if (isOutdated) dispatch(rankingsActions.resetUserChallengeRanking())
    else if (!row) load()
  }, [dispatch, load, row])
  return { hasFailed, load, row }
}

/** A chequered flag. */
const StartFlag = drawing(
  'StartFlag',
  'M2 1h2v22H2zM5 2h17v13H5zM10 3v3.7h4V3zM18 3v3.7h3V3zM6 6.7v3.6h4V6.7zM14 6.7v3.6h4V6.7zM10 10.3V14h4v-3.7zM18 10.3V14h3v-3.7z',
)

const styles = StyleSheet.create({
  drawing: { height: 40, marginBottom: 20, width: 40 },
  congratulation: { fontSize: 16, fontWeight: 'normal' },
  tight: { marginBottom: 0 },
  failure: { padding: 0, paddingBottom: 8 },
  avatar: { padding: 0 },
})
