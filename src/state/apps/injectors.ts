import { createContext } from 'react'
import { createContextWrapper } from '../shared/createContextWrapper'
import { createInjector } from '../shared/createInjector'
import * as actions from './actions'
import { getAppPairingLink, getApps } from './pairing'

export const createUserApp = createInjector({ actions: { createUserApp: actions.createUserApp } })
export const deleteUserApp = createInjector({ actions: { deleteUserApp: actions.deleteUserApp } })

/** Passes functions that need no store. Props from the parent override them. */
export const injectApps = createContextWrapper(
  createContext<object | undefined>(undefined),
  () => ({
    getApps,
    getAppPairingLink,
  }),
)
