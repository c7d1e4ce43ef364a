import { ScreenNames } from '@/config/routes'
import { engagement } from './engagement'
import { mixpanelEvents, mixpanelParams } from './names'

export type PageViewRoute = { name?: string; params?: object }

type PageViewParams = { pageViewType?: string; id?: string; slug?: string; source?: string }

/**
 * Returns the properties of the "Page view" event, or undefined if the change of screen is not
 * tracked.
 */
export function getPageViewProperties(
  previous: PageViewRoute,
  next: PageViewRoute,
  clientId?: string,
) {
  if (previous.name === next.name) return undefined
  const { pageViewType, id, slug, source }: PageViewParams = next.params ?? {}
  if (id || slug) {
    if (!pageViewType) return undefined
    switch (pageViewType) {
      case mixpanelParams.ARTICLE:
        return { clientId, pageViewType, slug }
      case mixpanelParams.COLLECTION:
        return { clientId, pageViewType, CollectionSlug: id }
      case mixpanelParams.PROFILE:
        return { clientId, pageViewType, profileId: id }
      case mixpanelParams.PAID_CHALLENGE_CHECKOUT:
        return { clientId, pageViewType, challengeId: id }
      default:
        return { clientId, pageViewType, _id: id }
    }
  }
  if (pageViewType === mixpanelParams.LEADERBOARD) return { clientId, pageViewType, source }
  return { clientId, pageViewType: pageViewType ?? next.name }
}

const engagementPageNames: Record<string, string> = {
  [ScreenNames.CHALLENGES_LIST]: 'Challenges list',
  [ScreenNames.CHALLENGE_DETAILS]: 'Challenge',
  [ScreenNames.REWARDS_LIST]: 'Rewards list',
  [ScreenNames.GENERAL_LEADERBOARD]: 'Leaderboard',
  [ScreenNames.TEAM_FEED]: 'Team interaction',
}

/** Logs a page view in the engagement service, for the few screens that its campaigns use. */
export function brazePageViews({
  currentScreen = {},
  clientId,
}: {
  currentScreen?: PageViewRoute
  clientId?: string
}) {
  const pageName = engagementPageNames[currentScreen.name ?? '']
  if (!pageName) return
  const { id }: PageViewParams = currentScreen.params ?? {}
  engagement.logCustomEvent(mixpanelEvents.PAGE_VIEW, { pageName, clientId, challengeId: id })
}
