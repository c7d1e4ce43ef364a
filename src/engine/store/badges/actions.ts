import type { ChallengeBadge, PageMeta } from '@/engine/utils/records'

import { action, request, signal } from '../shared/actions'

export interface BadgesRequest {
  userId: string
  clientId: string
  skip?: number
  limit?: number
}

export interface TypedBadgesRequest extends BadgesRequest {
  challengeType?: string
}

export interface BadgesPage {
  data?: ChallengeBadge[]
  meta?: PageMeta
}

const failed = (error: boolean) => ({ error })

export const badgesActions = {
  loadUserStandardBadges: request<BadgesRequest>('LOAD_USER_STANDARD_BADGES'),
  loadUserStandardBadgesSuccess: action(
    'LOAD_USER_STANDARD_BADGES_SUCCESS',
    (userStandardBadges: BadgesPage) => ({ userStandardBadges }),
  ),
  loadUserStandardBadgesError: action('LOAD_USER_STANDARD_BADGES_ERROR', failed),
  resetUserStandardBadges: signal('RESET_USER_STANDARD_BADGES'),

  loadUserAllBadges: request<TypedBadgesRequest>('LOAD_USER_ALL_BADGES'),
  loadUserAllBadgesSuccess: action('LOAD_USER_ALL_BADGES_SUCCESS', (userAllBadges: BadgesPage) => ({
    userAllBadges,
  })),
  loadUserAllBadgesError: action('LOAD_USER_ALL_BADGES_ERROR', failed),
  resetUserAllBadges: signal('RESET_USER_ALL_BADGES'),

  loadUserRaceBadges: request<TypedBadgesRequest>('LOAD_USER_RACE_BADGES'),
  loadUserRaceBadgesSuccess: action(
    'LOAD_USER_RACE_BADGES_SUCCESS',
    (userRaceBadges: BadgesPage) => ({ userRaceBadges }),
  ),
  loadUserRaceBadgesError: action('LOAD_USER_RACE_BADGES_ERROR', failed),
  resetUserRaceBadges: signal('RESET_USER_RACE_BADGES'),
}
