import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { isAndroid } from '@/config/platform'
import { withAppContext } from '@/shell/contexts'
import { isFeedRefreshing, refreshDashboard, useQelStore, type InputsOf } from '@/state'
import { hasAndroidStepTracker, isInit } from '@/state/apps/selectors'
import { catchUpSteps, startStepTracking, stopBackgroundFetch } from '@/state/health'
import { useLatest } from '@/utils/hooks'
import { besideScreen } from './besideScreen'
import { useRunTriggers } from './useRunTriggers'

type Settings = InputsOf<typeof withAppContext>

const StepTracker = withAppContext((settings: Settings) => {
  const hasConnection = useSelector(hasAndroidStepTracker)
  const isOff = useSelector(isInit) && !(settings.hasGoogleFit && hasConnection)
  useEffect(() => {
    if (isOff) void stopBackgroundFetch()
  }, [isOff])
  return settings.hasGoogleFit ? <StepRuns {...settings} hasConnection={hasConnection} /> : null
})

const StepRuns = (inputs: Settings & { hasConnection: boolean }) => {
  const { dispatch, getState } = useQelStore()
  // The background schedule keeps calling this `afterEvent`, even after the screen has unmounted.
  // The ref gives it the latest settings.
  const latest = useLatest(inputs)
  const afterEvent = () => {
    const { hasTeamFeature, loadRankingOnDashboardRefresh } = latest.current
    if (isFeedRefreshing(getState())) return
    void dispatch(refreshDashboard(hasTeamFeature, loadRankingOnDashboardRefresh))
  }
  useRunTriggers({
    isOn: inputs.hasConnection,
    onFirstLoad: () => dispatch(startStepTracking(afterEvent)),
    onCatchUp: () => dispatch(catchUpSteps(afterEvent)),
    catchesUpAtEveryReturn: true,
  })
  return null
}

/**
 * On Android, sends the phone's steps while the screen is mounted, and sets up the background
 * schedule.
 */
export const withStepTracker = besideScreen(() => (isAndroid ? <StepTracker /> : null))
