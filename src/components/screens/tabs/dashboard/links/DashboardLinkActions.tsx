import { useEffect, useEffectEvent, useState } from 'react'
import { getStoreUrl } from '@/config/build'
import { openOutside } from '@/device/openOutside'
import { openAppSettings } from '@/device/phoneSettings'
import { compose, injectUpdateUser, withI18n, withSnackBar, type InputsOf } from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { RatingFeedbackModal } from '../RatingFeedbackModal'

const wrap = compose(injectUpdateUser, withI18n, withSnackBar)

/** The parameters of a link to the home tab. Each is "true" or "false". */
interface LinkParams {
  hasPositiveRating?: string
  subscribeNewsletter?: string
  openSettings?: string
}

const LinkActions = ({
  hasPositiveRating,
  openSettings,
  showSnackBar,
  subscribeNewsletter,
  t,
  updateUserSettings,
}: InputsOf<typeof wrap> & LinkParams) => {
  const [feedback, setFeedback] = useState({
    answer: hasPositiveRating,
    isOpen: hasPositiveRating === 'false',
  })
  if (feedback.answer !== hasPositiveRating) {
    setFeedback({ answer: hasPositiveRating, isOpen: hasPositiveRating === 'false' })
  }

  useEffect(() => {
    if (hasPositiveRating === 'false') track(mixpanelEvents.IN_APP_RATING, mixpanelParams.DISLIKE)
    if (hasPositiveRating !== 'true') return
    track(mixpanelEvents.IN_APP_RATING, mixpanelParams.LIKE)
    const storePage = getStoreUrl()
    if (storePage) openOutside(storePage)
  }, [hasPositiveRating])

  const subscribe = useEffectEvent(async () => {
    track(mixpanelEvents.IN_APP_OPT_IN, mixpanelParams.OPT_IN)
    const isSaved = await updateUserSettings({ newsletter: true })
    showSnackBar({
      title: t(isSaved ? 'modal.optin.success' : 'global.error'),
      type: isSaved ? 'neutral' : 'error',
      withTabBar: true,
    })
  })
  useEffect(() => {
    if (subscribeNewsletter === 'true') subscribe()
  }, [subscribeNewsletter])

  useEffect(() => {
    if (openSettings !== 'true') return
    track(mixpanelEvents.IN_APP_SETTINGS, mixpanelParams.NOTIFICATION)
    openAppSettings()
  }, [openSettings])

  if (hasPositiveRating === undefined) return null
  return (
    <RatingFeedbackModal
      isOpen={feedback.isOpen}
      onClose={() => setFeedback(held => ({ ...held, isOpen: false }))}
    />
  )
}

/** Performs the actions of a link to the home tab, each once for every new value of its parameter. */
export const DashboardLinkActions = wrap(LinkActions)

const track = (event: string, actionName: string) => MixpanelService.track(event, { actionName })
