import type { IsAppInstalled } from './installedAppsTypes'

/** A page is told nothing about the applications beside its browser. */
export const isAppInstalled: IsAppInstalled = async () => false
