import { getBuildValue, getStoreUrl } from '@/config/build'
import { isAppInstalled } from '@/device/installedApps'
import type { PackageIdentifiers } from '@/device/installedAppsTypes'
import { toWellFormed } from '@/engine/utils/wellFormed'
import { asyncFilter } from '@/utils/asyncFilter'

/** The challenge's web page; the application's page in the store for an edition without web pages. */
export const getChallengeShareUrl = (challengeId: string) => {
  const site = getBuildValue('WEBVIEW_URL')
  if (site) return `${site}/challenges/details/${encodeURIComponent(toWellFormed(challengeId))}`
  return getStoreUrl()
}

/** Nothing where the phone cannot tell. */
export const checkIsAppInstalled = async (packageIdentifiers: PackageIdentifiers) => {
  try {
    return await isAppInstalled(packageIdentifiers)
  } catch (error) {
    console.error('Error finding package', error)
    return undefined
  }
}

/** The targets that need no application, or whose application is on the phone. */
export const filterSocialMethods = <Target extends object>(
  targets: readonly (Target & { packageIdentifiers?: PackageIdentifiers })[] = [],
) =>
  asyncFilter(
    targets,
    async ({ packageIdentifiers }) =>
      !packageIdentifiers || checkIsAppInstalled(packageIdentifiers),
  )
