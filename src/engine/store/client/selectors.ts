import type { UserMetadata } from '@/engine/utils/records'

import type { ClientState } from './reducer'

interface State {
  client: ClientState
}

const NO_METADATA: UserMetadata = {}

export const userClientDataSelector = ({ client }: State) => client.userClient.data

export const clientSelectors = {
  userClientDataSelector,
  userClientSettingsSelector: (state: State) => userClientDataSelector(state)?.settings,
  userClientMetadataSelector: (state: State) =>
    userClientDataSelector(state)?.information?.metadata ?? NO_METADATA,
  userClientErrorSelector: ({ client }: State) => client.userClient.error,
  userClientIsLoadingSelector: ({ client }: State) => client.userClient.isLoading,
}
