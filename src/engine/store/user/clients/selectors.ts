import { fieldSelectors } from '../../shared/selectors'
import type { UserClientsState } from './reducer'

interface State {
  user: { clients: UserClientsState }
}

export const userClientsSelectors = {
  ...fieldSelectors((state: State) => state.user.clients, {
    userClientsSelector: 'userClients',
    currentUserClientIdSelector: 'currentUserClientId',
    userClientsErrorSelector: 'error',
    getCurrentUserClientSelector: 'currentUserClient',
  }),
  /** The current entry of `userClients`, whose `client` is an id or the whole record. */
  currentUserClientSelector: ({ user }: State) => {
    const { currentUserClientId, userClients } = user.clients
    if (!currentUserClientId) return undefined
    return userClients?.find(
      ({ client }) => (typeof client === 'string' ? client : client?._id) === currentUserClientId,
    )
  },
  getCurrentUserClientSettingsSelector: ({ user }: State) =>
    user.clients.currentUserClient?.settings,
}
