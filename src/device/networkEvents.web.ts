import NetInfo, { useNetInfo } from '@react-native-community/netinfo'

/**
 * Where the browser reports the speed of its network, the library listens only for changes of that
 * speed. It would miss a network that comes back as slow as it went.
 */
export const followNetworkEvents = (): void => {
  for (const event of ['online', 'offline']) {
    window.addEventListener(event, () => void NetInfo.refresh())
  }
}

/** The type does not matter here: in Chromium it is "unknown" whenever there is no network. */
export const useIsOffline = () => useNetInfo().isConnected === false
