import { challengeApi } from '@/engine/api'
import type { challengeActions } from '@/engine/store'
import { displayUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'

/** Returns a challenge in the member's language without putting it into the store. */
export const fetchChallenge = async ({
  challengeId,
  clientId,
  ...languages
}: Parameters<typeof challengeActions.loadChallenge>[0]): Promise<Challenge> => {
  const { request } = await challengeApi.getChallenge({ challengeId, clientId })
  const challenge = await request
  const display = challenge.display ?? {}
  return { ...challenge, display: displayUtils.getDisplayObjectValues({ display, ...languages }) }
}
