/** Phones tell the network library of every change themselves. */
export const followNetworkEvents = (): void => {}
