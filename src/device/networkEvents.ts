import { NetInfoStateType, useNetInfo } from '@react-native-community/netinfo'

/** Phones report every change to the network library themselves. */
export const followNetworkEvents = (): void => {}

/**
 * Returns whether the phone has no network. Until Android first reports its network, the library
 * takes it for "unknown" and not connected.
 */
export const useIsOffline = () => {
  const { isConnected, type } = useNetInfo()
  return isConnected === false && type !== NetInfoStateType.unknown
}
