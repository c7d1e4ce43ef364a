import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import { getAppLanguage, getUserLanguage } from '@/i18n'
import {
  getClient,
  getConnectedUser,
  getFeedAhead,
  getHasGroupRestriction,
  useQelStore,
  type RootState,
} from '@/state'
import { getMemberStage } from './memberScreens'

/** Loads the feed during the start if the home tab will be the first screen. */
export const useFeedAhead = (launchLink: string | undefined) => {
  const leadsHome = launchLink === '' || launchLink === '/' || launchLink === HOME_ADDRESS
  const store = useQelStore()
  useEffect(() => {
    if (!leadsHome) return
    let hasAsked = false
    return store.subscribe(() => {
      if (hasAsked || !isFeedDue(store.getState())) return
      hasAsked = true
      store.dispatch(getFeedAhead())
    })
  }, [leadsHome, store])
}

/** The path of the home tab, which a browser's reload opens. */
const HOME_ADDRESS = `/${ScreenNames.MAIN}/${ScreenNames.TAB_DASHBOARD}`

/**
 * Whether the feed can be loaded. Its challenges are translated as they arrive, so the
 * application's language has to be the member's.
 */
const isFeedDue = (state: RootState) => {
  const language = getAppLanguage(state)
  return (
    Boolean(getClient(state)._id && language) &&
    language === (getUserLanguage(state) || language) &&
    getMemberStage(getConnectedUser(state), getHasGroupRestriction(state)) === 'ready'
  )
}
