import { createContext } from 'react'
import { createContextWrapper } from '../shared/createContextWrapper'
import { createInjector } from '../shared/createInjector'
import * as actions from './actions'
import { getAppPairingLink, getApps } from './pairing'

export const createUserApp = createInjector({ actions: { createUserApp: actions.createUserApp } })
export const deleteUserApp = createInjector({ actions: { deleteUserApp: actions.deleteUserApp } })

/** Plain functions that need no store. The parent may hand over others. */
export const injectApps = createContextWrapper(
  createContext<object | undefined>(undefined),
  () => ({
    getApps,
    getAppPairingLink,
  }),
)
