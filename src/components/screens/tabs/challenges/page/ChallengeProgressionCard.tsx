import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { instantWinSelectors, userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { BoldText } from '@/shell/ui'
import { useWording } from '@/state'
import { useTheme } from '@/theme'
import { ChallengeActivitiesLink } from './activities/ChallengeActivitiesLink'
import { ChallengeSuccessLabel } from './ChallengeSuccessLabel'
import { ChallengeMarginContainer } from './containers'
import { ProgressionBar } from './ProgressionBar'

/** Shows how far a registered member has got, once the challenge has begun. */
export const ChallengeProgressionCard = ({ challenge }: { challenge: Challenge }) => {
  const wording = useWording()
  const { colors } = useTheme()
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  const hasWon = useSelector(instantWinSelectors.getIsWonInstantWinSelector)

  const status = challengeUtils.getChallengeTimeframeStatus(challenge.timeframe)
  const isRegistered = challengeUtils.isCurrentUserRegistered(challenge)
  if (status === 'future' || !isRegistered || challengeUtils.isInfinite(challenge)) return null

  const { conditions, display, groupChallenge } = challenge
  const counter = participation?.completionCounter
  const isFinished = challengeUtils.isFinisher(participation ?? undefined)
  const isPastAndNotSucceeded = status === 'past' && !isFinished
  const isMissed = isPastAndNotSucceeded && counter === 0
  const { challengeProgression, progression, progressFormat, progressValue } =
    challengeUtils.getChallengeProgression(challenge)

  // Without a participation there is no text, since it would say 0 beside a filled bar.
  const counted = groupChallenge ?? participation
  const inWords =
    counted &&
    challengeUtils.shouldDisplayLiteralProgression({
      conditions,
      customObjective: display?.objective,
    })
      ? challengeUtils.getLiteralProgression({
          conditions,
          calculationState: counted.calculationState ?? {},
          ...wording,
        })
      : ''

  return (
    <ChallengeMarginContainer>
      {challengeUtils.isInstantWin(challenge) && counter ? (
        <ChallengeSuccessLabel
          completionCounter={counter}
          hasWonInstantWin={hasWon}
          isInstantWin
          isPastAndNotSucceeded={isPastAndNotSucceeded}
          isSucceeded={isFinished}
          progression={progression}
        />
      ) : (
        <BoldText>{wording.t('ds-challenges.progression.title')}</BoldText>
      )}
      <ProgressionBar
        backgroundColor={colors.grey20}
        color={isMissed ? colors.grey80 : colors.primaryText}
        format={value => progressFormat(progressValue(value))}
        progressionColor={isMissed ? colors.grey60 : colors.primary}
        value={isPastAndNotSucceeded && counter ? 100 : challengeProgression}
        valueToFormat={progression}
      />
      <View style={styles.row}>
        <BoldText
          color={status === 'past' ? colors.grey80 : colors.primaryText}
          style={styles.words}
        >
          {inWords}
        </BoldText>
        {!challengeUtils.isGroupChallenge(challenge) && (
          <ChallengeActivitiesLink challenge={challenge} startedAt={participation?.startedAt} />
        )}
      </View>
    </ChallengeMarginContainer>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, justifyContent: 'space-between', marginTop: 4 },
  words: { flexShrink: 1 },
})
