import type { AddressLinking, GetState, ReadPath } from './pageAddressTypes'

/** A phone has no address bar. */
export const showAddress = (_link: string): void => {}

export const linkAddress = (
  _readPath: ReadPath,
  _getRootState: GetState,
): AddressLinking | undefined => undefined

export const isByBrowser = (): boolean => false

export const canRefuse = (): boolean => true

/** A phone's back button goes through the screens one by one. */
export const isLeftByBrowser = (_route: string): boolean => false
