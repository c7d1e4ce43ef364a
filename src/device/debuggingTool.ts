import type { StoreEnhancer } from 'redux'

/** Connects the store to Redux DevTools. Release builds leave this connection out. */
export const connectDebuggingTool = (): StoreEnhancer | undefined =>
  __DEV__ ? require('redux-devtools-expo-dev-plugin').default() : undefined
