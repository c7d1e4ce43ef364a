import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { InstantWinWinnersStrip } from '@/components/screens/instantWin'
import { challengeSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import { RegularText } from '@/shell/ui'
import { RaceStatusPanel } from '../race/RaceStatusPanel'
import { MyTeamCard } from '../teams/cards/MyTeamCard'
import { TeamChallengeCard } from '../teams/cards/TeamChallengeCard'
import { ChallengeDescription } from './ChallengeDescription'
import { ChallengeFinisherCard } from './ChallengeFinisherCard'
import { ChallengeProgressionCard } from './ChallengeProgressionCard'
import {
  ChallengeDescriptionContainer,
  ChallengeInfosContainer,
  ChallengeMarginContainer,
} from './containers'
import { ChallengeInfoGrid } from './info/ChallengeInfoGrid'
import { ChallengeRankingCard } from './ranking/ChallengeRankingCard'
import { useInMembersUnits } from './useInMembersUnits'

interface ChallengePageBodyProps {
  challenge: Challenge
  /** The id or slug from the route. */
  challengeId: string
}

/** The sections of the page. Each decides by itself whether it has something to show. */
const Body = ({ challenge, challengeId }: ChallengePageBodyProps) => {
  const isLoading = useSelector(challengeSelectors.getChallengeDetailsLoadingSelector)
  const excerpt = useInMembersUnits(challenge.display?.excerpt)
  return (
    <>
      <ChallengeInfosContainer style={styles.content}>
        {isLoading ? (
          <Spinner size="large" style={styles.spinner} />
        ) : (
          <>
            <RegularText style={styles.excerpt}>{excerpt}</RegularText>
            {challengeUtils.isTeamChallenge(challenge) ? (
              <>
                <TeamChallengeCard challenge={challenge} />
                <MyTeamCard challenge={challenge} />
              </>
            ) : (
              <>
                <ChallengeRankingCard challenge={challenge} />
                <ChallengeFinisherCard challenge={challenge} />
              </>
            )}
            {challengeUtils.isRaceChallenge(challenge) && <RaceStatusPanel challenge={challenge} />}
            <ChallengeProgressionCard challenge={challenge} />
            <ChallengeMarginContainer>
              <ChallengeInfoGrid challenge={challenge} challengeId={challengeId} />
            </ChallengeMarginContainer>
          </>
        )}
      </ChallengeInfosContainer>
      {challengeUtils.isInstantWin(challenge) && <InstantWinWinnersStrip challenge={challenge} />}
      <ChallengeDescriptionContainer>
        {!isLoading && <ChallengeDescription challenge={challenge} />}
      </ChallengeDescriptionContainer>
    </>
  )
}

export const ChallengePageBody = memo(Body)

const styles = StyleSheet.create({
  content: { marginTop: 16 },
  spinner: { marginTop: 40 },
  excerpt: { lineHeight: 24 },
})
