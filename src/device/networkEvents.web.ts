import NetInfo from '@react-native-community/netinfo'

/**
 * Where the browser knows the speed of its network, the library hears only when that changes. So it
 * would miss a network that comes back as slow as it went.
 */
export const followNetworkEvents = (): void => {
  for (const event of ['online', 'offline']) {
    window.addEventListener(event, () => void NetInfo.refresh())
  }
}
