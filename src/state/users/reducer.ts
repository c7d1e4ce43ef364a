import { clientActions } from '@/engine/store/client/actions'
import { withUnsaved } from '@/engine/store/client/unsavedMetadata'
import { SharedActionTypes } from '@/engine/store/shared/sharedTypes'
import { update } from '@/engine/store/shared/reducers'
import { keepEqual } from '@/engine/utils/keepEqual'
import type {
  CoinStats,
  StreamToken,
  User,
  UserClient,
  UserClientSettings,
  UserMetadata,
} from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

/**
 * The counterpart of the sign-out action. It is never dispatched, since a sign-in resets nothing.
 */
export const LOGIN_USER_SUCCESS = 'LOGIN_USER_SUCCESS'

export interface UsersState {
  /** Whether the member is loading, or has not been loaded yet. */
  loading: boolean
  /** The signed-in member; an empty record while there is none. */
  connected: Partial<User>
  /**
   * Whether the member's record came without the membership. `connected.client` is then incomplete.
   */
  isMembershipMissing?: true
  /** Changes that the server has not accepted yet. They override all responses. */
  unsavedMetadata?: UserMetadata
  /** The member's totals since joining. */
  stats: { points?: number; coins?: number; distance?: number; steps?: number; loading?: boolean }
  /** The member's id in the analytics service. */
  distinctId?: string
  /** The token for the feeds of teams. */
  streamAppToken?: string
  /** The status of the last request for `streamAppToken`. Undefined once one has arrived. */
  streamAppTokenStatus?: 'loading' | 'failed'
  // The next four fields are null until the first load. "Loading" reads the stored credentials, and
  // "fetching" requests the member.
  isLoadingUser: boolean | null
  isLoadingUserError: boolean | null
  isFetchingUser: boolean | null
  isFetchingUserError: boolean | null
  /**
   * Whether the last load could not find out if somebody is signed in, since the server or the
   * storage failed.
   */
  isUnsettled?: true
}

export type SessionAction =
  | { type: 'LOAD_USER_REQUEST' | 'LOAD_USER_SUCCESS' }
  | { type: 'LOAD_USER_ERROR'; isUnsettled?: true }
  | { type: 'GET_USER_REQUEST'; id: string }
  | { type: 'GET_USER_SUCCESS'; user: User }
  | { type: 'GET_USER_ERROR'; isUnsettled?: true }
  | { type: 'LOGIN_USER_REQUEST' | 'LOGOUT_USER_REQUEST' }
  | { type: 'MIXPANEL_DISTINCT_ID'; distinctId?: string }
  | { type: 'MIXPANEL_DISTINCT_ID_RESET' }

export type AccountAction =
  | { type: 'UPDATE_USER_SUCCESS'; data: Partial<User> }
  | { type: typeof SharedActionTypes.SETTINGS_SAVED; settings: UserClientSettings }
  | {
      type: typeof SharedActionTypes.METADATA_SAVED
      metadata?: UserMetadata
      unsavedMetadata: UserMetadata
    }
  | {
      type: typeof SharedActionTypes.MEMBERSHIP_SAVED
      settings: UserClientSettings
      metadata: UserMetadata
      unsavedMetadata: UserMetadata
    }
  | { type: 'GET_STREAMAPP_TOKEN_SUCCESS'; streamAppToken?: StreamToken }
  | { type: 'GET_STREAMAPP_TOKEN_REQUEST' | 'GET_STREAMAPP_TOKEN_ERROR' }

export type CoinStatsAction =
  | { type: 'GET_COINS_ACTIVITIES_STATS_REQUEST' | 'GET_COINS_ACTIVITIES_STATS_ERROR' }
  | { type: 'GET_COINS_ACTIVITIES_STATS_SUCCESS'; data: CoinStats }

/** The engine has loaded or saved the membership by itself. */
type EngineAction = (
  { type: 'QEL_LOAD_USER_CLIENT_SUCCESS' } | { type: 'QEL_UPDATE_USER_CLIENT_SUCCESS' }
) & { payload: ReturnType<typeof clientActions.updateUserClientSuccess>['payload'] }

const initialState: UsersState = {
  loading: true,
  connected: {},
  stats: {},
  isLoadingUser: null,
  isLoadingUserError: null,
  isFetchingUser: null,
  isFetchingUserError: null,
}

export const usersReducer = createReducer<
  UsersState,
  SessionAction | AccountAction | CoinStatsAction | EngineAction | SignOutAction
>(initialState, {
  LOAD_USER_REQUEST: state =>
    update(state, { isLoadingUser: true, loading: true, isUnsettled: undefined }),
  LOAD_USER_SUCCESS: state => update(state, { isLoadingUser: false, isLoadingUserError: false }),
  LOAD_USER_ERROR: (state, { isUnsettled }) =>
    update(state, {
      isLoadingUserError: true,
      isLoadingUser: false,
      loading: false,
      isUnsettled,
    }),
  GET_USER_REQUEST: state =>
    update(state, { loading: true, isFetchingUser: true, isUnsettled: undefined }),
  GET_USER_SUCCESS: (state, { user }) =>
    update(state, {
      connected: keepEqual(
        state.connected,
        update(user, { client: withUnsaved(user.client, state.unsavedMetadata) }),
      ),
      isMembershipMissing: user.client ? undefined : true,
      isFetchingUser: false,
      isLoadingUserError: false,
      loading: false,
    }),
  GET_USER_ERROR: (state, { isUnsettled }) =>
    update(state, {
      loading: false,
      isFetchingUser: false,
      isFetchingUserError: true,
      isUnsettled,
    }),

  UPDATE_USER_SUCCESS: (state, { data }) => ({
    ...state,
    connected: { ...state.connected, ...data },
  }),
  [SharedActionTypes.METADATA_SAVED]: layMembership,
  [SharedActionTypes.SETTINGS_SAVED]: layMembership,
  [SharedActionTypes.MEMBERSHIP_SAVED]: layMembership,
  QEL_LOAD_USER_CLIENT_SUCCESS: (state, { payload: { data } }) =>
    state.isMembershipMissing && data && typeof data === 'object'
      ? update(state, {
          connected: { ...state.connected, client: withUnsaved(data, state.unsavedMetadata) },
          isMembershipMissing: undefined,
        })
      : state,
  QEL_UPDATE_USER_CLIENT_SUCCESS: (state, { payload: { data } }) =>
    state.connected._id
      ? layMembership(state, {
          settings: data?.settings,
          metadata: data?.information?.metadata,
        })
      : state,

  GET_COINS_ACTIVITIES_STATS_REQUEST: state => layStats(state, { loading: true }),
  GET_COINS_ACTIVITIES_STATS_SUCCESS: (state, { data }) =>
    layStats(state, {
      points: data.allPointsSum,
      coins: data.coinsSum,
      distance: data.distanceSum,
      steps: data.stepsSum,
      loading: false,
    }),
  GET_COINS_ACTIVITIES_STATS_ERROR: state => layStats(state, { loading: false }),

  MIXPANEL_DISTINCT_ID: (state, { distinctId }) => update(state, { distinctId }),
  MIXPANEL_DISTINCT_ID_RESET: state => update(state, { distinctId: undefined }),
  GET_STREAMAPP_TOKEN_REQUEST: state => update(state, { streamAppTokenStatus: 'loading' }),
  GET_STREAMAPP_TOKEN_SUCCESS: (state, { streamAppToken }) =>
    update(state, {
      streamAppToken: streamAppToken?.token,
      streamAppTokenStatus: streamAppToken?.token ? undefined : 'failed',
    }),
  GET_STREAMAPP_TOKEN_ERROR: state =>
    update(state, { streamAppToken: undefined, streamAppTokenStatus: 'failed' }),

  LOGIN_USER_REQUEST: state => update(state, { isUnsettled: undefined }),
  LOGOUT_USER_REQUEST: state => update(state, { isUnsettled: undefined }),
  [LOGOUT_USER_SUCCESS]: ({
    isLoadingUser,
    isLoadingUserError,
    isFetchingUser,
    isFetchingUserError,
  }) => ({
    ...initialState,
    isLoadingUser,
    isLoadingUserError,
    isFetchingUser,
    isFetchingUserError,
  }),
})

function layMembership(
  state: UsersState,
  {
    settings,
    metadata,
    unsavedMetadata = state.unsavedMetadata,
  }: { settings?: UserClientSettings; metadata?: UserMetadata; unsavedMetadata?: UserMetadata },
): UsersState {
  const held: Partial<UserClient> = state.connected.client ?? {}
  const information = held.information ?? {}
  // Many saves, including one at each start, change nothing. With new objects, nearly all screens
  // would render again.
  const client = update(held, {
    ...(settings && { settings: keepEqual(held.settings, settings) }),
    ...(metadata && {
      information: update(information, { metadata: keepEqual(information.metadata, metadata) }),
    }),
  }) as UserClient
  const connected = update(state.connected, { client: withUnsaved(client, unsavedMetadata) })
  return update(state, { connected, unsavedMetadata })
}

const layStats = (state: UsersState, stats: UsersState['stats']): UsersState => ({
  ...state,
  stats: { ...state.stats, ...stats },
})
