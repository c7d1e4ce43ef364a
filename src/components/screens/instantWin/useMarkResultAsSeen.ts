import { useDispatch, useSelector } from 'react-redux'
import { userChallengesActions, userChallengesSelectors } from '@/engine/store'
import { getConnectedUser, getStoreClientId } from '@/state'

export const useMarkResultAsSeen = (challengeId: string) => {
  const dispatch = useDispatch()
  const clientId = useSelector(getStoreClientId)
  const { _id: userId } = useSelector(getConnectedUser)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  return () => {
    if (!clientId || !userId) return
    // The server replaces the record whole.
    const metaData = { ...participation?.metaData, lastSeenAt: new Date().toISOString() }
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
