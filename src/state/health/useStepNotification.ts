import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { isAndroid } from '@/config/platform'
import { getAppLanguage } from '@/i18n'
import { hasAndroidStepTracker } from '../apps/selectors'
import { getLastSteptrackerWalkingActivity as getWalk } from '../feed/selectors'
import type { RootState } from '../getQelStore'
import { showFeedSteps } from './notification'

/**
 * Shows the notification to members with Android's step tracker, and updates it with the feed's
 * steps.
 */
export const useStepNotification = () => {
  const isShown = useSelector((state: RootState) => isAndroid && hasAndroidStepTracker(state))
  const date = useSelector((state: RootState) => (isShown ? getWalk(state).date : undefined))
  const steps = useSelector((state: RootState) =>
    isShown ? getWalk(state).payload?.steps : undefined,
  )
  const language = useSelector((state: RootState) => isShown && getAppLanguage(state))
  useEffect(() => {
    if (isShown) void showFeedSteps({ date, steps })
  }, [date, isShown, language, steps])
}
