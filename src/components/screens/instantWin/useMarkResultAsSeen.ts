import { useSelector } from 'react-redux'
import { userChallengesActions, userChallengesSelectors } from '@/engine/store'
import { getConnectedUser, getStoreClientId, useQelDispatch } from '@/state'

export const useMarkResultAsSeen = (challengeId: string) => {
  const dispatch = useQelDispatch()
  const clientId = useSelector(getStoreClientId)
  const { _id: userId } = useSelector(getConnectedUser)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  return () => {
    // The server replaces `metaData` as a whole, and stores none for members without a
    // participation.
    if (!clientId || !userId || !participation) return
    const metaData = { ...participation.metaData, lastSeenAt: new Date().toISOString() }
    dispatch(
      userChallengesActions.updateUserChallenge({
        challengeId,
        clientId,
        userId,
        data: { metaData },
      }),
    )
  }
}
