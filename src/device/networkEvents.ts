/** Phones report every change to the network library themselves. */
export const followNetworkEvents = (): void => {}
