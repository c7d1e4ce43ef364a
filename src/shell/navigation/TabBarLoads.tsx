import { useEffect, useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { getUserApps, useCompanyLoads, useQelStore } from '@/state'
import { isInit as areTrackersLoaded } from '@/state/apps/selectors'

/**
 * Loads the company, which decides on lite features, and the trackers, which the beginner challenge
 * depends on. The home tab loads both itself, but after a link or a browser's reload another tab
 * can be shown first.
 */
export const TabBarLoads = ({ shownTab }: { shownTab?: string }) => {
  const [wasHomeShown, setWasHomeShown] = useState(false)
  if (!wasHomeShown && shownTab === ScreenNames.TAB_DASHBOARD) setWasHomeShown(true)
  return wasHomeShown ? null : <Loads />
}

const Loads = () => {
  useCompanyLoads()
  const { dispatch, getState } = useQelStore()
  useEffect(() => {
    if (!areTrackersLoaded(getState())) dispatch(getUserApps())
  }, [dispatch, getState])
  return null
}
