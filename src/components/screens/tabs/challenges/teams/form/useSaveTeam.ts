import { shallowEqual, useSelector } from 'react-redux'
import { userChallengesActions } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import {
  createUserGroupChallenge,
  getConnectedUser,
  getStoreClientId,
  updateUserGroupChallenge,
  useQelStore,
} from '@/state'
import { getOwnChallenge, useGetChallengeMixpanelProps, useRegistration } from '@/state/challenge'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { useOneAtATime } from '@/utils/hooks'
import { getTeamProperties } from '../team'
import { useNotice } from '../useNotice'
import { findFoundedTeam } from './findFoundedTeam'

export interface TeamValues {
  name: string
  description: string
  emoji: string
  color: string
}

interface Options {
  challengeId: string
  /** The member's team, if the store contains one. */
  team?: Group
  screenEntryPoint?: string
  onDone: () => void
}

/**
 * The creations that have been sent, each with the id of its team once the response has arrived.
 * Kept outside the hook, since the member may leave the form after a failure and open it again.
 */
const creations = new Map<string, string | undefined>()

/** The latest request of each creation, which continues when the member leaves the form. */
const requests = new Map<string, Promise<unknown>>()

/** Creates a team and registers the member with it, or changes the team that the member leads. */
export const useSaveTeam = ({ challengeId, onDone, screenEntryPoint, team }: Options) => {
  const t = useTranslation()
  const notify = useNotice()
  const store = useQelStore()
  const user = useSelector(getConnectedUser)
  const clientId = useSelector(getStoreClientId) ?? undefined
  const properties = useGetChallengeMixpanelProps({ challengeId })
  const { isBusy: isModifying, run } = useOneAtATime()
  // `signOuts` separates the creations of members who use the same phone one after the other.
  const creation = `${store.getState().signOuts}/${challengeId}`

  const fail = () => notify('error', t('global.error'))
  const succeed = (message: string) => {
    notify('success', message)
    onDone()
  }
  const { isRunning, registerAfter } = useRegistration({
    challengeId,
    onSuccess: () => succeed(t('ds-challenges.team.join-success-message')),
    onFailure: fail,
  })

  const resource = { clientId, resourceId: challengeId, resourceType: 'challenge' }
  const update = ({ name, ...display }: TeamValues, { _id: groupId }: Group) =>
    updateUserGroupChallenge({ ...resource, data: { name, display }, groupId })

  const found = async (values: TeamValues) => {
    const { name, ...display } = values
    await requests.get(creation)
    // The server may have created the team although the request failed, or only the registration
    // after it may have failed.
    const wanted = { name, teamId: creations.get(creation), userId: user._id }
    const own = creations.has(creation) && (await findFoundedTeam(resource, wanted))
    if (own) return isUnchanged(own, values) ? own : update(values, own)
    creations.set(creation, undefined)
    const request = createUserGroupChallenge({ ...resource, data: { name, display } })
    requests.set(
      creation,
      request.catch(() => undefined),
    )
    return request
  }

  /** Changes the team `held`, or creates one without it. */
  const save = async (values: TeamValues, held?: Group) => {
    try {
      const saved = await (held ? update(values, held) : found(values))
      if (!saved?._id) throw new Error('The answer holds no team')
      if (!held && creations.get(creation) !== saved._id) {
        creations.set(creation, saved._id)
        MixpanelService.track(mixpanelEvents.TEAM_CREATE_SUCCESS, {
          ...properties,
          ...getTeamProperties(saved),
          [mixpanelParams.ENTRY_POINT]: screenEntryPoint,
        })
      }
      // Without this check, the team would be stored for another challenge that has been opened
      // meanwhile.
      if (getOwnChallenge(store.getState(), challengeId)) {
        const members = held?.members ?? saved.members
        store.dispatch(userChallengesActions.setUserGroupChallengeAttempt({ ...saved, members }))
      }
      return true
    } catch (error) {
      console.error(held ? 'Error modifying team' : 'Error creating team', error)
      fail()
      return false
    }
  }

  // Only the response to a creation puts a team without members into the store, so its founder is
  // the member.
  const isFounder = team && (!team.members || challengeUtils.isUserLeaderOfGroup(team, user))
  const founded = isFounder ? team : undefined
  return {
    isBusy: isRunning || isModifying,
    create: (values: TeamValues) =>
      registerAfter(async () => (founded && isUnchanged(founded, values)) || save(values, founded)),
    modify: (values: TeamValues) =>
      team &&
      run(async () => {
        if (await save(values, team)) succeed(t('ds-challenges.team.modification-success'))
      }),
  }
}

const isUnchanged = ({ display, name }: Group, values: TeamValues) => {
  const { color, description = '', emoji } = display ?? {}
  return shallowEqual(values, { color, description, emoji, name })
}
