import type { UserReward } from '@/engine/utils/records'
import { toWellFormed } from '@/engine/utils/wellFormed'

export interface WebsiteTracking {
  mixpanelService: { track: (event: string, properties: Record<string, unknown>) => void }
  mixpanelEvent: string
  /** Where the member has pressed the link, as analytics names it. */
  mixpanelParam: string
  clientId?: string
  userId?: string
}

export type OpenInAppBrowser = (page: { url: string; toolbarColor: string }) => Promise<void>

export const trackWebsite = (
  { _id, brand, identifier, title, value, website }: UserReward & { identifier?: string },
  { clientId, mixpanelEvent, mixpanelParam, mixpanelService, userId }: WebsiteTracking,
) =>
  mixpanelService.track(mixpanelEvent, {
    brand,
    clientId,
    identifier,
    rewardId: _id,
    source: mixpanelParam,
    title,
    url: website,
    userId,
    value,
  })

export const openWebsite = (website: string, toolbarColor: string, open: OpenInAppBrowser) => {
  // Some brands give a URL that is already percent-encoded, so double encoding is undone.
  const url = encodeURI(toWellFormed(website)).replace(/%25([\da-f]{2})/gi, '%$1')
  open({ url, toolbarColor }).catch(error => console.warn('Error opening website', error))
}
