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

/** A start that leads to the home tab has its feed under way behind the texts and the splash. */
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

/** What a browser reloads. */
const HOME_ADDRESS = `/${ScreenNames.MAIN}/${ScreenNames.TAB_DASHBOARD}`

/** The feed's challenges are put into the member's language as they arrive. */
const isFeedDue = (state: RootState) => {
  const language = getAppLanguage(state)
  return (
    Boolean(getClient(state)._id && language) &&
    language === (getUserLanguage(state) || language) &&
    getMemberStage(getConnectedUser(state), getHasGroupRestriction(state)) === 'ready'
  )
}
