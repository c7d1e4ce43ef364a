import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { instantWinActions, instantWinSelectors, userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { getConnectedUser, useQelDispatch } from '@/state'
import { congratulate } from '../congratulate'
import { CompleteCard } from './CompleteCard'
import { ChallengeMarginContainer } from './containers'

export const ChallengeFinisherCard = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const { _id: userId, first_name, last_name, picture } = useSelector(getConnectedUser)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  const hasWon = useSelector(instantWinSelectors.getIsWonInstantWinSelector)
  const isAskedFor = Boolean(useSelector(instantWinSelectors.getInstantWinUserPrizesStatusSelector))
  const isDraw = challengeUtils.isInstantWin(challenge)
  const challengeId = challenge._id

  useEffect(() => {
    // The card mounts again whenever the challenge reloads, even while a draw's game covers it. The
    // check of `isAskedFor` avoids a second request.
    if (isDraw && userId && !isAskedFor)
      dispatch(instantWinActions.loadInstantWinUserPrizes({ challengeId, userId }))
  }, [challengeId, dispatch, isAskedFor, isDraw, userId])

  const completion = participation?.completionCounter ?? 0
  // In a race, `RaceStatusPanel` congratulates the finisher.
  const hasFinished =
    !challengeUtils.isTeamChallenge(challenge) &&
    !challengeUtils.isRaceChallenge(challenge) &&
    challengeUtils.isCurrentUserRegistered(challenge) &&
    challengeUtils.isFinisher(participation ?? undefined)
  if (!hasFinished && completion <= 0 && challenge.groupChallenge?.status !== 'SUCCESS') return null

  const ofDraw = hasWon ? 'completionandsucceeded' : 'completion'
  const key = isDraw && completion > 0 ? ofDraw : 'body'
  return (
    <ChallengeMarginContainer>
      <CompleteCard
        completionText={t(`challenges.finishers.${key}`, { completion })}
        firstName={first_name}
        img={require('@/assets/img/laurel.png')}
        lastName={last_name}
        picture={picture}
        text={congratulate(t, 'challenges.finishers.congrats', first_name)}
      />
    </ChallengeMarginContainer>
  )
}
