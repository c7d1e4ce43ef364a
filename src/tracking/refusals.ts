import { cancelAdjustStart } from './attribution'
import { noteAnswer } from './consent'
import { engagement } from './engagement'
import { MixpanelService } from './mixpanelService'

/**
 * Stops the trackers that the member has just refused, and the starts that still wait. Some may run
 * already: the client's list lets them start without an answer.
 */
export function stopRefusedTrackers(cookies: Partial<Record<string, boolean>>) {
  noteAnswer(cookies)
  if (cookies.mixpanel === false) MixpanelService.optOut()
  if (cookies.braze === false) engagement.stop()
  if (cookies.adjust === false) cancelAdjustStart()
}
