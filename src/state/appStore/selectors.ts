import type { RootState } from '../getQelStore'

export const getStoreCountry = ({ appStore }: Pick<RootState, 'appStore'>) => appStore.country

/** The client that requests are made for. */
export const getStoreClientId = ({ appStore }: Pick<RootState, 'appStore'>) => appStore.clientId
