import { getAreTextsMissing, getIsI18nLoaded } from '@/i18n'
import {
  getClient,
  getConnectedUser,
  getIsClientInit,
  getIsFetchingUser,
  getIsLoadingUser,
  isUserMissing,
  type RootState,
} from '@/state'

/**
 * "stuck": a request that the start needs has failed, so the start cannot continue without a retry.
 */
type StartProgress = 'loading' | 'stuck' | 'ready'

/**
 * Returns the progress of the start, which needs a client, the texts, and to know who is signed in.
 */
export const getStartProgress = (state: RootState): StartProgress => {
  const hasClient = Boolean(getClient(state)._id)
  const isClientStuck = !hasClient && getIsClientInit(state)
  if (isClientStuck || getAreTextsMissing(state) || isUserMissing(state)) return 'stuck'
  return hasClient && getIsI18nLoaded(state) && isUserSettled(state) ? 'ready' : 'loading'
}

/** Whether the member has loaded, nobody was signed in, or a server has refused the credentials. */
const isUserSettled = (state: RootState) =>
  Boolean(getConnectedUser(state)._id) ||
  (getIsLoadingUser(state) === false && !getIsFetchingUser(state) && !isUserMissing(state))
