import { getBuildValue, getStoreUrl } from '@/config/build'
import { isAppInstalled } from '@/device/installedApps'
import type { PackageIdentifiers } from '@/device/installedAppsTypes'
import { toWellFormed } from '@/engine/utils/wellFormed'
import { asyncFilter } from '@/utils/asyncFilter'

/**
 * Returns the URL of the challenge's web page, or of the application's store page for an edition
 * without web pages.
 */
export const getChallengeShareUrl = (challengeId: string) => {
  const site = getBuildValue('WEBVIEW_URL')
  if (site) return `${site}/challenges/details/${encodeURIComponent(toWellFormed(challengeId))}`
  return getStoreUrl()
}

/** Resolves to `undefined` when the phone cannot say whether the application is installed. */
export const checkIsAppInstalled = async (packageIdentifiers: PackageIdentifiers) => {
  try {
    return await isAppInstalled(packageIdentifiers)
  } catch (error) {
    console.error('Error finding package', error)
    return undefined
  }
}

/** Returns the targets that need no application, and those whose application is installed. */
export const filterSocialMethods = <Target extends object>(
  targets: readonly (Target & { packageIdentifiers?: PackageIdentifiers })[] = [],
) =>
  asyncFilter(
    targets,
    async ({ packageIdentifiers }) =>
      !packageIdentifiers || checkIsAppInstalled(packageIdentifiers),
  )
