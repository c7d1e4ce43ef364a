import {
  getClientNotificationsConfigSelector,
  updateMembershipSettings,
  type AppThunk,
} from '@/state'

/** Replaces the member's e-mail settings. A kind without a choice is left out. */
export const saveEmailChoices =
  (choiceOf: (kind: string) => boolean | undefined): AppThunk<void> =>
  (dispatch, getState) => {
    const email: Record<string, boolean> = {}
    for (const kind of getClientNotificationsConfigSelector(getState()).email ?? []) {
      const choice = choiceOf(kind)
      if (choice !== undefined) email[kind] = choice
    }
    void dispatch(updateMembershipSettings({ email }))
  }
