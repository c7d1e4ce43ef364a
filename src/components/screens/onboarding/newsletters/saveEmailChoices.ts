import { clientActions, clientSelectors } from '@/engine/store'
import {
  getClientNotificationsConfigSelector,
  getConnectedUser,
  getStoreClientId,
  type AppThunk,
} from '@/state'

/** Replaces the member's e-mail settings. A kind without a choice is left out. */
export const saveEmailChoices =
  (choiceOf: (kind: string) => boolean | undefined): AppThunk<void> =>
  (dispatch, getState) => {
    const state = getState()
    const email: Record<string, boolean> = {}
    for (const kind of getClientNotificationsConfigSelector(state).email ?? []) {
      const choice = choiceOf(kind)
      if (choice !== undefined) email[kind] = choice
    }
    dispatch(
      clientActions.updateUserClient({
        userId: getConnectedUser(state)._id as string,
        clientId: getStoreClientId(state) as string,
        settings: { ...clientSelectors.userClientSettingsSelector(state), email },
      }),
    )
  }
