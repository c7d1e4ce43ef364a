import type { Challenge, User } from '../records'

/** The payload of the store's registration action. */
export const getChallengeRegisterParams = ({
  challenge,
  user,
  restart = false,
  code,
  clientId,
}: {
  challenge: Pick<Challenge, '_id'>
  user: Pick<User, '_id'>
  restart?: boolean
  code?: string
  clientId?: string
}) => ({
  challengeId: challenge._id,
  clientId,
  userId: String(user._id),
  restart,
  ...(code ? { code } : {}),
})
