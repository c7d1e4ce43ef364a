import type { StoreEnhancer } from 'redux'

type Extension = { __REDUX_DEVTOOLS_EXTENSION__?: () => StoreEnhancer }

/** Connects the store to the Redux DevTools extension, if the browser has it. */
export const connectDebuggingTool = (): StoreEnhancer | undefined =>
  __DEV__ ? (window as Extension).__REDUX_DEVTOOLS_EXTENSION__?.() : undefined
