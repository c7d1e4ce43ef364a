import { useEffect, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import type { Group } from '@/engine/utils/records'
import { getChallengeGroups, getChallengeSingleGroup, getStoreClientId } from '@/state'

interface Wanted {
  challengeId?: string
  /** The code from an invitation. Without it, `teamId` identifies the team. */
  code?: string
  teamId?: string
  isChallengeHeld: boolean
}

interface Found {
  team?: Group
  /** The translation key of the message. */
  failure?: string
}

const NOT_FOUND = { failure: 'ds-challenge.error-no-found-team' }

/**
 * Loads the team with its members, and again once the store has dropped the challenge and loaded it
 * anew.
 */
export const useTeamToJoin = ({
  challengeId: resourceId,
  code,
  isChallengeHeld,
  teamId,
}: Wanted) => {
  const clientId = useSelector(getStoreClientId) ?? undefined
  const [found, setFound] = useState<Found>({})

  useEffect(() => {
    if (!resourceId) return
    let isWanted = true
    const find = async (): Promise<Found> => {
      const id = code
        ? (await getChallengeGroups({ clientId, code, resourceId }))?.data?.[0]?._id
        : teamId
      if (!id) return NOT_FOUND
      const team = await getChallengeSingleGroup({ clientId, id, resourceId })
      return team?._id ? { team } : { failure: 'global.error' }
    }
    find().then(answer => isWanted && setFound(answer))
    return () => {
      isWanted = false
    }
  }, [clientId, code, resourceId, teamId])

  /** Loads the team again. After a failure, `team` stays as it is. */
  const readAgain = async () => {
    if (!found.team || !resourceId) return undefined
    const team = await getChallengeSingleGroup({ clientId, id: found.team._id, resourceId })
    if (team?._id) setFound({ team })
    return team
  }

  const wasHeld = useRef<boolean>(undefined)
  useEffect(() => {
    if (isChallengeHeld && wasHeld.current === false) readAgain()
    if (isChallengeHeld || wasHeld.current) wasHeld.current = isChallengeHeld
  })

  const { failure, team }: Found = code && !resourceId ? NOT_FOUND : found
  return { failure, readAgain, team }
}
