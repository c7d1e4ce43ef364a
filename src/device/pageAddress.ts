import type { AddressLinking, ReadPath } from './pageAddressTypes'

/** A phone has no address bar. */
export const showAddress = (_link: string): void => {}

export const linkAddress = (_readPath: ReadPath): AddressLinking | undefined => undefined
