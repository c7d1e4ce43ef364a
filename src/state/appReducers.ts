import { languageReducer } from '@/i18n'
import { activitiesReducer } from './activities/reducer'
import { appStateReducer } from './appState/consent'
import { appStoreReducer } from './appStore/reducer'
import { appsReducer } from './apps/reducer'
import { articleReducer } from './article/reducer'
import { clientAppReducer } from './clientApp/reducer'
import { dashboardLoadsReducer } from './dashboard/loads'
import { emailValidationReducer } from './emailValidation/reducer'
import { feedReducer } from './feed/reducer'
import { formsReducer } from './forms/reducer'
import { groupsReducer } from './groups/reducer'
import { logsErrorReducer } from './logsError/reducer'
import { rankingReducer } from './ranking/reducer'
import { rewardReducer } from './reward/reducer'
import { signOutsReducer } from './shared/signOuts'
import { snackbarReducer } from './snackbar/snackbar'
import { flipsReducer } from './switches/reducer'
import { tooltipsReducer } from './tooltips/tooltips'
import { usersReducer } from './users/reducer'

/** The application's own slices of the store, in the order in which they handle each action. */
export const appReducers = {
  activitiesQelApp: activitiesReducer,
  logsError: logsErrorReducer,
  apps: appsReducer,
  appState: appStateReducer,
  article: articleReducer,
  tooltips: tooltipsReducer,
  feed: feedReducer,
  ranking: rankingReducer,
  dashboardLoads: dashboardLoadsReducer,
  reward: rewardReducer,
  language: languageReducer,
  groups: groupsReducer,
  users: usersReducer,
  signOuts: signOutsReducer,
  appStore: appStoreReducer,
  forms: formsReducer,
  clientApp: clientAppReducer,
  snackbarReducer,
  emailValidation: emailValidationReducer,
  flips: flipsReducer,
}
