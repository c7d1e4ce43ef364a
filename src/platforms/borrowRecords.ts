import type { EditionAssets, EditionContexts } from '@/shell/contexts'
import type { EditionNavigator } from '@/shell/navigation'
import { braskAssets, braskContexts, braskNavigator } from './brask'
import { marvoAssets } from './marvo/assets'
import type { EditionOnboarding } from './shared/onboarding'

/**
 * Lets development and test builds start an edition that has only its theme and its onboarding.
 * All the rest is brask's, and any packaged file of the right kind stands in for a missing one.
 */
export const borrowRecords = ({ contexts, node }: EditionOnboarding) => {
  const files = [...JSON.stringify(contexts).matchAll(/"(\w+)\.(png|json|mp4)"/g)]
  const standIns = files.map(([, name = '', kind]) => {
    if (kind === 'mp4') return [name, marvoAssets.healthVideo]
    if (kind === 'json') return [name, braskAssets.newsletterLottie]
    return [name, braskAssets.noConnectedAppsCycling]
  })
  const Assets: EditionAssets = { ...Object.fromEntries(standIns), ...braskAssets }
  const Contexts: EditionContexts = {
    ...braskContexts,
    ...contexts,
    LoginContext: { ...braskContexts.LoginContext, ...contexts.LoginContext },
  }
  const Navigator: EditionNavigator = {
    screens: braskNavigator.screens.map(each => (each.name === node.name ? node : each)),
  }
  return { Assets, Contexts, Navigator }
}
