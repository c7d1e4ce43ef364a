import type { StoreEnhancer } from 'redux'

/** Connects a store to the desktop debugging tool. Store builds hold no such connection. */
export const connectDebuggingTool = (): StoreEnhancer | undefined =>
  __DEV__ ? require('redux-devtools-expo-dev-plugin').default() : undefined
