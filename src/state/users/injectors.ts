import { useEffect } from 'react'
import { getStoreClientId } from '../appStore/selectors'
import type { RootState } from '../getQelStore'
import { compose } from '../shared/compose'
import { createInjector } from '../shared/createInjector'
import {
  getUserById,
  removeAccount,
  removeUserClient,
  updateUser,
  uploadUserImage,
} from './account'
import { setDistinctIdMixpanel } from './identity'
import { updateUserMeta, updateUserSettings } from './membership'
import * as selectors from './selectors'
import * as session from './session'

/**
 * For components that stay mounted in a tab. They do not render again when a reload of the member
 * changes nothing.
 */
export const injectMember = createInjector({
  state: (state: RootState, { route }) => ({
    distinctId: selectors.getDistinctId(state),
    isAdmin: selectors.isAdminUser(state),
    isCurrentUser: selectors.isCurrentUser(route?.params ?? {})(state),
    metadata: selectors.getClientMetadata(state),
    newsletterNotification: selectors.getNewsletterNotifications(state),
    isActivityPushEnabled: selectors.getUserActivityPushStatus(state),
    isTeamMessagePushEnabled: selectors.getUserMessagePushStatus(state),
    userParentGroupId: selectors.getUserParentGroupId(state),
    user: selectors.getConnectedUser(state),
    userHasCity: selectors.userHasCity(state),
    userHasGroup: selectors.userHasGroup(state),
    userLanguage: selectors.getUserLanguage(state),
    userPushNotificationsSettings: selectors.getUserPushNotificationsSettings(state),
    features: selectors.getFeatures(state),
    userSubTeam: selectors.getUserSubTeam(state),
    userMeasurementSystem: selectors.getUserMeasurementSystem(state),
    userParentGroup: selectors.getUserParentGroup(state),
  }),
  actions: { updateUserSettings, getUserById },
  useEffects: ({ metadata, updateUserSettings: save, user }) => {
    useEffect(() => {
      const language = metadata?.language
      if (!language || user.client?.settings?.language || savingLanguageOf === user._id) return
      savingLanguageOf = user._id
      save({ language }).finally(() => {
        savingLanguageOf = undefined
      })
      // This effect runs only when the screen mounts.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [])
  },
})

/** `injectMember` with the status of the member's load. */
export const injectUser = compose(
  injectMember,
  createInjector({
    state: (state: RootState) => ({
      isLoadingUser: selectors.getIsLoadingUser(state),
      isFetchingUser: selectors.getIsFetchingUser(state),
      isLoadingUserError: selectors.getIsLoadingUserError(state),
      isFetchingUserError: selectors.getIsFetchingUserError(state),
    }),
  }),
)

/**
 * The member whose language is being saved. Many screens and rows mount at once, but only one must
 * save it.
 */
let savingLanguageOf: string | undefined

/** Loads the member as soon as the client is known, unless somebody is signed in. */
export const loadUser = createInjector({
  state: (state: RootState) => ({
    clientId: getStoreClientId(state),
    user: selectors.getConnectedUser(state),
    userLoading: selectors.loading(state),
  }),
  actions: { loadUser: session.loadUser },
  useEffects: ({ clientId, user, loadUser: load }) => {
    useEffect(() => {
      if (clientId && !user._id) load()
      // `user._id` is left out, since a sign-out must not start a load.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [clientId])
  },
})

export const injectLogin = createInjector({
  actions: { login: session.login, logout: session.logout },
})

export const injectUpdateUser = createInjector({
  actions: {
    uploadUserImage,
    updateUserMeta,
    updateUserSettings,
    updateUser,
    removeUserClient,
    removeAccount,
  },
})

export const injectMixpanel = createInjector({ actions: { setDistinctIdMixpanel } })
