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

/** "stuck": a load that the start needs got no answer that settles anything. */
type StartProgress = 'loading' | 'stuck' | 'ready'

/** How far the start has come: it needs a client, the texts, and to know who is signed in. */
export const getStartProgress = (state: RootState): StartProgress => {
  const hasClient = Boolean(getClient(state)._id)
  const isClientStuck = !hasClient && getIsClientInit(state)
  if (isClientStuck || getAreTextsMissing(state) || isUserMissing(state)) return 'stuck'
  return hasClient && getIsI18nLoaded(state) && isUserSettled(state) ? 'ready' : 'loading'
}

/** The member is there, nobody was signed in, or a server has refused. */
const isUserSettled = (state: RootState) =>
  Boolean(getConnectedUser(state)._id) ||
  (getIsLoadingUser(state) === false && !getIsFetchingUser(state) && !isUserMissing(state))
