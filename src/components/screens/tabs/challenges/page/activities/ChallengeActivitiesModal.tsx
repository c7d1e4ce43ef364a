import { useCallback, useLayoutEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { ActivitySectionList } from '@/components/screens/activities/ActivitySectionList'
import {
  activitiesActions,
  activitiesSelectors,
  userChallengesActions,
  userChallengesSelectors as selectors,
} from '@/engine/store'
import type { IsoDate } from '@/engine/utils/records'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { getConnectedUser, getStoreClientId, type RootState } from '@/state'
import { getFeedByDates, type FeedSection, type FormattedFeedItem } from '@/utils/feed'
import { ChallengeActivitiesFooter } from './ChallengeActivitiesFooter'
import { ChallengeActivitiesHeader } from './ChallengeActivitiesHeader'

interface ChallengeActivitiesModalProps {
  isVisible: boolean
  onClose: () => void
  challengeId: string
  challengeStartedAt?: IsoDate
  onPressActivity: (activity: FormattedFeedItem<'activity'>) => void
  /** The sports that count. */
  typesCondition?: string[]
}

/** The member's activities that have counted, by day. Mounted anew for each opening. */
export const ChallengeActivitiesModal = ({
  isVisible,
  onClose,
  challengeId,
  challengeStartedAt,
  onPressActivity,
  typesCondition,
}: ChallengeActivitiesModalProps) => {
  const { days, hasFailed, isLoading, load } = useActivities(challengeId)
  return (
    <AppModal closable={false} isVisible={isVisible} onClose={onClose}>
      <View style={styles.column}>
        <ActivitySectionList
          containerStyle={styles.list}
          feed={days}
          footer={<ChallengeActivitiesFooter challengeStartedAt={challengeStartedAt} />}
          header={
            hasFailed ? (
              <LoadState hasFailed onRetry={load} />
            ) : (
              <ChallengeActivitiesHeader
                challengeActivities={days}
                challengeActivitiesLoading={isLoading}
                typesCondition={typesCondition}
              />
            )
          }
          isLoading={isLoading}
          onPress={activity => {
            onClose()
            onPressActivity(activity)
          }}
        />
      </View>
    </AppModal>
  )
}

const useActivities = (challengeId: string) => {
  const dispatch = useDispatch()
  const clientId = useSelector(getStoreClientId)
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const activities = useSelector(selectors.getUserChallengeActivitiesDataSelector)
  const isLoading = Boolean(useSelector(selectors.getUserChallengeActivitiesLoadingSelector))
  const hasFailed = useSelector(selectors.getUserChallengeActivitiesFailedSelector)
  const gradients = useSelector(activitiesSelectors.loadGradientsActivitiesDataSelector)

  const load = useCallback(() => {
    dispatch(userChallengesActions.resetUserChallengeActivities())
    if (clientId && userId) {
      dispatch(userChallengesActions.loadUserChallengeActivities({ challengeId, clientId, userId }))
    }
    dispatch(activitiesActions.loadGradientsActivities())
  }, [challengeId, clientId, dispatch, userId])
  // Before anything is painted: the store still holds the answer of the last opening.
  useLayoutEffect(load, [load])

  const days = useMemo(
    () => (activities ?? []).reduce<FeedSection<'activity'>[]>(getFeedByDates(gradients ?? {}), []),
    [activities, gradients],
  )
  return { days, hasFailed, isLoading, load }
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexShrink: 1, paddingVertical: 32 },
  list: { paddingHorizontal: 24, width: '100%' },
})
