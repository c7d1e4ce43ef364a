import type { StoreEnhancer } from 'redux'

type Extension = { __REDUX_DEVTOOLS_EXTENSION__?: () => StoreEnhancer }

/** The browser's own extension serves here, where it is installed. */
export const connectDebuggingTool = (): StoreEnhancer | undefined =>
  __DEV__ ? (window as Extension).__REDUX_DEVTOOLS_EXTENSION__?.() : undefined
