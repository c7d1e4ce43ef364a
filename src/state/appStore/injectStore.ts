import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { updateStore } from './actions'
import { getStoreClientId, getStoreCountry } from './selectors'

export const injectStore = createInjector({
  state: (state: RootState) => ({
    countryStore: getStoreCountry(state),
    clientIdStore: getStoreClientId(state),
  }),
  actions: { updateStore },
})
