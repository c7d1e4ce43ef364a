import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Info } from '@/design-system/vek-ui'
import { userChallengesActions, userChallengesSelectors as selectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { i18n } from '@/i18n'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import {
  getConnectedUser,
  getStoreClientId,
  useQelDispatch,
  useWording,
  type RootState,
} from '@/state'
import { ChallengeActivitiesLink } from '../activities/ChallengeActivitiesLink'
import { useInMembersUnits } from '../useInMembersUnits'

interface ChallengeContributionInfoProps {
  challenge: Challenge
  challengeId: string
}

/** Shows the member's own contribution to a group challenge or an open-ended one. */
export const ChallengeContributionInfo = ({
  challenge,
  challengeId,
}: ChallengeContributionInfoProps) => {
  const { measurementSystem, t } = useWording()
  const dispatch = useQelDispatch()
  const clientId = useSelector(getStoreClientId)
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const participation = useSelector(selectors.getUserChallengeDataSelector)
  const contribution = useSelector(selectors.getUserGroupChallengeContributionDataSelector)
  const hasFailed = useSelector(selectors.getUserGroupChallengeContributionFailedSelector)
  useEffect(() => {
    if (!clientId || !userId) return
    dispatch(userChallengesActions.loadUserGroupChallengeStats({ challengeId, clientId, userId }))
  }, [challengeId, clientId, dispatch, userId])

  const { literal } = challengeUtils.getUserLiteralProgression({
    challenge,
    userGroupChallengeContribution: contribution,
    measurementSystem,
    t,
    i18n,
  })
  const value = useInMembersUnits(literal)

  if (!challengeUtils.isCurrentUserRegistered(challenge)) return null
  if (!contribution && !hasFailed) return <Spinner />
  return (
    <>
      <Info title={t('ds-challenges.stats.contribution')} value={value || '-'} />
      <View style={styles.link}>
        <ChallengeActivitiesLink challenge={challenge} startedAt={participation?.startedAt} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ link: { marginTop: 8 } })
