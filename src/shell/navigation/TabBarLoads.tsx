import { useEffect, useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { getUserApps, useCompanyLoads, useQelStore } from '@/state'
import { isInit as areTrackersLoaded } from '@/state/apps/selectors'

/**
 * Lite features follow the company, and the beginners' challenge the trackers. The home tab loads
 * both once it has been shown; after a link or a browser's reload another tab can come first.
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
