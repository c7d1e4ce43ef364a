import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ActivitySectionList } from '@/components/screens/activities'
import type { IsoDate } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { getConnectedUser, type RootState } from '@/state'
import type { FormattedFeedItem } from '@/utils/feed'
import { ChallengeActivitiesFooter } from './ChallengeActivitiesFooter'
import { ChallengeActivitiesHeader } from './ChallengeActivitiesHeader'
import { useChallengeActivities } from './useChallengeActivities'

interface ChallengeActivitiesModalProps {
  isVisible: boolean
  onClose: () => void
  challengeId: string
  challengeStartedAt?: IsoDate
  onPressActivity: (activity: FormattedFeedItem<'activity'>) => void
  /** The sports that count for the challenge. */
  typesCondition?: string[]
}

/**
 * Lists the member's activities that have counted, by day. It loads them when it mounts, so mount
 * it anew for each opening.
 */
export const ChallengeActivitiesModal = ({
  isVisible,
  onClose,
  challengeId,
  challengeStartedAt,
  onPressActivity,
  typesCondition,
}: ChallengeActivitiesModalProps) => {
  const t = useTranslation()
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const { days, hasFailed, isLoading, load } = useChallengeActivities(challengeId, userId)
  return (
    <AppModal
      closable={false}
      isVisible={isVisible}
      label={t('ds-challenges.challengeactivities.title')}
      onClose={onClose}
    >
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

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexShrink: 1, paddingVertical: 32 },
  list: { paddingHorizontal: 24, width: '100%' },
})
