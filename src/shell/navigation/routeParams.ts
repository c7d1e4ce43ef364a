import type { ScreenName, ScreenNames } from '@/config/routes'
import type { ArticleCollection, Group, TeamPost } from '@/engine/utils/records'
import type { Colored } from '@/state'
import type { WebviewParams } from '../webPages/webviewAddress'

/**
 * The params of each route, `undefined` for a route without any. The empty lines avoid merge
 * conflicts between changes to neighbouring routes.
 */
export interface RouteParams {
  [ScreenNames.MAIN]: InnerRoute

  [ScreenNames.JOIN]: InnerRoute

  [ScreenNames.ONBOARDING]: InnerRoute

  [ScreenNames.LOGIN]: InnerRoute

  [ScreenNames.ONBOARDING_TEAM]: InnerRoute

  [ScreenNames.WEBVIEW]: WebviewParams

  [ScreenNames.SPLASH_SCREEN]: undefined

  [ScreenNames.TAB_CHALLENGES]: InnerRoute

  [ScreenNames.TAB_DASHBOARD]: {
    /** What a link requests from the home tab. Each of these params is "true" or "false". */
    hasPositiveRating?: string
    subscribeNewsletter?: string
    openSettings?: string
  }

  [ScreenNames.TAB_EXPLORER]: InnerRoute

  [ScreenNames.TAB_REWARDS]: InnerRoute

  [ScreenNames.TAB_TEAM]: InnerRoute

  [ScreenNames.TAB_MORE]: InnerRoute

  [ScreenNames.EXPLORER_HOME]: undefined

  [ScreenNames.ARTICLES_LIST]: { pageViewType?: string }

  [ScreenNames.MOST_VIEWED_ARTICLES]: { pageViewType?: string }

  [ScreenNames.ARTICLES_BY_CATEGORY]: {
    category?: ArticleCollection & { id?: string }
    /** The id of the topic's tag, which a link contains in place of `category`. */
    id?: string
    /**
     * The id of the topic's tag as a number, for a browser's reload, which loses `category`. A
     * param called `id` would become a property of the page view.
     */
    tag?: number
    pageViewType?: string
  }

  [ScreenNames.ARTICLE_DETAILS]: {
    slug: string
    category?: ArticleCollection
    pageViewType?: string
  }

  [ScreenNames.CHALLENGE_DETAILS]: {
    /** The challenge's id or slug. */
    id: string
    /** Called in place of the usual back action. */
    backAction?: () => void
    /** Shown until the challenge has loaded. */
    challengePreview?: { badge?: string; title?: string; indexCover?: string; cover?: string }
    showTabBar?: boolean
    userId?: string
  }

  [ScreenNames.CHALLENGE_RANKING]: {
    challengeId: string
    /** The metric that the challenge is ranked by. */
    challengeSingleCondition?: string
    /** The member's team in a team challenge. */
    teamId?: string
    isTeamChallenge?: boolean
  }

  [ScreenNames.CHALLENGES_LIST]: undefined

  [ScreenNames.CHALLENGES_LIST_REGISTERED_FINISHED]: { pageViewType?: string }

  [ScreenNames.CHALLENGES_LIST_FINISHED]: { pageViewType?: string }

  [ScreenNames.CHALLENGES_LIST_REGISTERED_ACTIVE]: { pageViewType?: string }

  [ScreenNames.INSTANT_WIN_WINNERS]: undefined

  [ScreenNames.CHALLENGE_CREATE_TEAM]: { isEditMode?: boolean | 'true'; screenEntryPoint?: string }

  [ScreenNames.CHALLENGE_MY_TEAM]: {
    shouldDisplayGoToChallenge?: boolean | 'true'
    screenEntryPoint?: string
  }

  [ScreenNames.CHALLENGE_TEAM_LIST]: undefined

  [ScreenNames.CHALLENGE_JOIN_TEAM_BY_CODE]: { screenEntryPoint?: string }

  [ScreenNames.CHALLENGE_JOIN_TEAM_INFO]: {
    foundTeam?: Group
    /** `challengeId` and `code` come from an invitation. */
    challengeId?: string
    code?: string
    screenEntryPoint?: string
  }

  [ScreenNames.TEAM_HUB]: undefined

  [ScreenNames.TEAM_FEED]: {
    /** The post whose comments open on arrival. */
    activityId?: string
    pageViewType?: string
  }

  [ScreenNames.MESSAGE_EDITOR]: undefined

  [ScreenNames.TEAM_COMMENT_LIST]: { activityId: string; activity?: TeamPost }

  [ScreenNames.PROFILE]: {
    userId?: string
    initialRoute?: ScreenName
    /** The member's data from the previous screen. The profile does not read them. */
    userInfos?: Record<string, string | undefined>
  }

  [ScreenNames.REWARD_DETAILS]: { id: string; redeemed?: boolean; pageViewType?: string }

  [ScreenNames.REWARDS_LIST]: undefined

  [ScreenNames.MORE_USER_REWARDS]: undefined

  [ScreenNames.MORE_MENU]: undefined

  [ScreenNames.MORE_LANGUAGES]: undefined

  [ScreenNames.MORE_HELP]: undefined

  [ScreenNames.MORE_CONTACT]: {
    /** Writes an e-mail instead of opening the help desk's page. */
    mailto?: boolean
  }

  [ScreenNames.MORE_IOS_HEALTH]: undefined

  [ScreenNames.MORE_STORE]: undefined

  [ScreenNames.MORE_CONNECT_APP_LIST]: undefined

  [ScreenNames.MORE_CONNECT_APP_DETAILS]: { appName: string }

  [ScreenNames.MORE_PUSH_NOTIFICATIONS]: undefined

  [ScreenNames.MORE_SETTINGS]: undefined

  [ScreenNames.MORE_UNITIES]: undefined

  [ScreenNames.MORE_CHANGE_GROUP]: undefined

  [ScreenNames.MORE_COOKIES_PRIVACY]: undefined

  [ScreenNames.MORE_APPEARANCE]: undefined

  [ScreenNames.MORE_EMAIL_NOTIFICATIONS]: undefined

  [ScreenNames.LOGIN_SIGNUP]: { close?: boolean }

  [ScreenNames.SELECT_ENTERPRISE]: undefined

  [ScreenNames.PAUSED_EXPERIENCE]: undefined

  [ScreenNames.JOIN_SELECT]: undefined

  [ScreenNames.JOIN_SELECT_CONFIRM]: { team?: Colored<Group> }

  [ScreenNames.JOIN_ROOTGROUP]: { signup?: boolean }

  [ScreenNames.JOIN_ROOTGROUP_CONFIRM]: undefined

  [ScreenNames.JOIN_ROOTGROUP_ERROR]: { signup?: boolean }

  [ScreenNames.ONBOARDING_CONNECT_APPS]: undefined

  [ScreenNames.ONBOARDING_HEALTH]: undefined

  [ScreenNames.ONBOARDING_ANDROID_TRACKER]: { screen?: 'settings' }

  [ScreenNames.ONBOARDING_TEAM_MEMBERS]: undefined

  [ScreenNames.ONBOARDING_TEAM_RANKING]: undefined

  [ScreenNames.ONBOARDING_TEAM_LOTTEL]: undefined

  [ScreenNames.ONBOARDING_NEWSLETTER]: undefined

  [ScreenNames.ONBOARDING_SELECT_GROUP]: {
    /** The tab that the back button leads to. */
    navigateFrom?: ScreenName
    /** The tab or screen that opens after the member has joined a group. */
    nextScreen?: ScreenName
  }

  [ScreenNames.ONBOARDING_PAGE_SLIDER]: undefined

  [ScreenNames.ONBOARDING_USER_TYPE_CHECKING]: undefined

  [ScreenNames.ONBOARDING_USER_EMAIL_CHECKING]: undefined

  [ScreenNames.ONBOARDING_CHANGE_USER_SETTINGS_FORM]: undefined

  [ScreenNames.ONBOARDING_CUSTOM_NEWSLETTERS]: undefined

  [ScreenNames.JOIN_WITH_CODE]: undefined

  [ScreenNames.INSTANT_WIN]: { id?: string }

  [ScreenNames.NO_NETWORK]: undefined

  [ScreenNames.IMAGE_PREVIEW]: { imageSource: string }

  [ScreenNames.RACE_RESULTS]: { id: string }

  [ScreenNames.RACE_RANKINGS]: { id: string }

  [ScreenNames.BADGES]: { badgesType: 'race' | 'standard'; userId: string }

  [ScreenNames.CHANGE_GROUP]: undefined

  [ScreenNames.GENERAL_LEADERBOARD]: {
    /** The group whose members are listed, with `teamName` as its name. */
    subTeamId?: string
    teamName?: string
    /** `pageViewType` and `source` are properties of the page view. */
    pageViewType?: string
    source?: string
  }

  [ScreenNames.SUBTEAM_LEADERBOARD]: { subTeamId?: string; teamName?: string }

  [ScreenNames.SHARE_CAROUSEL]: {
    /** A translation key. */
    screenTitle?: string
    /** The cards and their data, which do not change after the screen has opened. */
    carouselItems?: { componentName: string; componentIdentifier: string; params: object }[]
    /** The keys of the offered share targets. */
    shareButtonsConfig?: string[]
    /** The text that is shared with the picture. */
    shareLink?: string
    mixpanelProperties?: Record<string, unknown>
  }

  [ScreenNames.COOKIES_PRIVACY]: undefined

  [ScreenNames.MISSING_USER_INFOS]: undefined

  [ScreenNames.PUSH_AUTHORIZATIONS]: undefined
}

/**
 * The inner route that a navigator or tab opens. `useOpenScreen` builds these chains for its
 * callers.
 */
interface InnerRoute {
  screen?: ScreenName
  params?: object
  initial?: boolean
}
