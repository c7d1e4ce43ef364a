import { stopAdjust } from './attribution'
import { noteAnswer } from './consent'
import { engagement } from './engagement'
import { MixpanelService } from './mixpanelService'

/**
 * Stops the trackers that the member has just refused, including those that are still starting.
 * Some may be running, because the client's settings let them start before the member has chosen.
 */
export function stopRefusedTrackers(cookies: Partial<Record<string, boolean>>) {
  noteAnswer(cookies)
  if (cookies.mixpanel === false) MixpanelService.optOut()
  if (cookies.braze === false) engagement.stop()
  if (cookies.adjust === false) stopAdjust()
}
