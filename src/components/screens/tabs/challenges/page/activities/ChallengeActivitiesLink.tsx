import { useState } from 'react'
import { Pressable } from 'react-native'
import { ActivityDetailsModal, useActivityDetails } from '@/components/screens/activities'
import type { Challenge, IsoDate } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'
import { useTheme } from '@/theme'
import type { FormattedFeedItem } from '@/utils/feed'
import { ChallengeActivitiesModal } from './ChallengeActivitiesModal'

interface ChallengeActivitiesLinkProps {
  challenge?: Challenge | null
  /** When the member's participation started. */
  startedAt?: IsoDate
}

/** A link to the list of activities that have counted, and from there to the details of each. */
export const ChallengeActivitiesLink = ({ challenge, startedAt }: ChallengeActivitiesLinkProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const [isListOpen, setIsListOpen] = useState(false)
  const [isDetailOpen, setIsDetailOpen] = useState(false)
  const [chosen, setChosen] = useState<FormattedFeedItem<'activity'>>()
  const details = useActivityDetails(chosen)
  if (!challenge) return null

  return (
    <>
      <Pressable hitSlop={12} onPress={() => setIsListOpen(true)} role="button">
        <BoldText color={colors.grey80}>{t('ds-challenges.progression.showdetail')}</BoldText>
      </Pressable>
      {isListOpen && (
        <ChallengeActivitiesModal
          challengeId={challenge._id}
          challengeStartedAt={startedAt ?? challenge.timeframe?.start}
          isVisible
          onClose={() => setIsListOpen(false)}
          onPressActivity={activity => {
            setChosen(activity)
            setIsDetailOpen(true)
          }}
          typesCondition={challenge.conditions?.types}
        />
      )}
      {chosen && (
        <ActivityDetailsModal
          {...details}
          challengeId={challenge._id}
          isVisible={isDetailOpen}
          onClose={() => setIsDetailOpen(false)}
        />
      )}
    </>
  )
}
