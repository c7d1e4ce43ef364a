import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { challengeActions } from '@/engine/store'
import { challengeUtils, userUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import {
  getConnectedUser,
  getHasGroupRestriction,
  getStoreClientId,
  useQelDispatch,
  type RootState,
} from '@/state'
import { InfoContainer, InfoContainerRow, StatsContainer } from '../containers'
import { ChallengeContributionInfo } from './ChallengeContributionInfo'
import { ChallengeStartDateInfo, ChallengeTimeframeInfo } from './ChallengeTimeframeInfo'
import {
  ChallengeFinishersInfo,
  ChallengeParticipantsInfo,
  ChallengeTeamsCountInfo,
} from './counts'
import { ChallengeAccumulateInfo, ChallengeObjectiveInfo } from './objectives'

interface ChallengeInfoGridProps {
  challenge: Challenge
  challengeId: string
}

/** The facts of a challenge, two to a row. A tile that shows nothing leaves its cell empty. */
export const ChallengeInfoGrid = ({ challenge, challengeId }: ChallengeInfoGridProps) => {
  useStatistics(challengeId)
  const isOpenEnded = challengeUtils.isInfinite(challenge)
  const isTeamChallenge = challengeUtils.isTeamChallenge(challenge)
  const tiles = {
    objectiveOrAccumulate:
      isOpenEnded && !isTeamChallenge ? (
        <ChallengeAccumulateInfo challenge={challenge} />
      ) : (
        <ChallengeObjectiveInfo challenge={challenge} />
      ),
    startDate: <ChallengeStartDateInfo challenge={challenge} />,
    participants: <ChallengeParticipantsInfo challenge={challenge} />,
    infoGroupCount: <ChallengeTeamsCountInfo challenge={challenge} />,
    timeframe: <ChallengeTimeframeInfo />,
    contributionOrFinisher:
      isOpenEnded || challengeUtils.isGroupChallenge(challenge) ? (
        <ChallengeContributionInfo challenge={challenge} challengeId={challengeId} />
      ) : (
        <ChallengeFinishersInfo challenge={challenge} />
      ),
  }
  const kind = challengeUtils.isRaceChallenge(challenge)
    ? 'race'
    : isTeamChallenge
      ? 'team'
      : 'other'
  return (
    <StatsContainer>
      <InfoContainerRow>
        {SLOTS[kind].map(slot => (
          <InfoContainer key={slot}>{tiles[slot]}</InfoContainer>
        ))}
      </InfoContainerRow>
    </StatsContainer>
  )
}

const SLOTS = {
  race: [
    'objectiveOrAccumulate',
    'startDate',
    'timeframe',
    'participants',
    'contributionOrFinisher',
  ],
  team: ['objectiveOrAccumulate', 'infoGroupCount', 'timeframe', 'contributionOrFinisher'],
  other: ['objectiveOrAccumulate', 'participants', 'timeframe', 'contributionOrFinisher'],
} as const

const useStatistics = (challengeId: string) => {
  const dispatch = useQelDispatch()
  const clientId = useSelector(getStoreClientId)
  const groupId = useSelector((state: RootState) =>
    getHasGroupRestriction(state) ? userUtils.getUserGroupId(getConnectedUser(state)) : undefined,
  )
  useEffect(() => {
    if (!clientId) return
    dispatch(
      challengeActions.loadChallengeStats({ challengeId, clientId, ...(groupId && { groupId }) }),
    )
  }, [challengeId, clientId, dispatch, groupId])
}
