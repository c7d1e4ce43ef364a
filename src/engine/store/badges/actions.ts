import type { ChallengeBadge, PageMeta } from '@/engine/utils/records'

import { action, failure, request, signal } from '../shared/actions'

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

export const badgesActions = {
  loadUserStandardBadges: request<BadgesRequest>('LOAD_USER_STANDARD_BADGES'),
  loadUserStandardBadgesSuccess: action(
    'LOAD_USER_STANDARD_BADGES_SUCCESS',
    (userStandardBadges: BadgesPage) => ({ userStandardBadges }),
  ),
  loadUserStandardBadgesError: failure<boolean>('LOAD_USER_STANDARD_BADGES_ERROR'),
  resetUserStandardBadges: signal('RESET_USER_STANDARD_BADGES'),

  loadUserAllBadges: request<TypedBadgesRequest>('LOAD_USER_ALL_BADGES'),
  loadUserAllBadgesSuccess: action('LOAD_USER_ALL_BADGES_SUCCESS', (userAllBadges: BadgesPage) => ({
    userAllBadges,
  })),
  loadUserAllBadgesError: failure<boolean>('LOAD_USER_ALL_BADGES_ERROR'),
  resetUserAllBadges: signal('RESET_USER_ALL_BADGES'),

  loadUserRaceBadges: request<TypedBadgesRequest>('LOAD_USER_RACE_BADGES'),
  loadUserRaceBadgesSuccess: action(
    'LOAD_USER_RACE_BADGES_SUCCESS',
    (userRaceBadges: BadgesPage) => ({ userRaceBadges }),
  ),
  loadUserRaceBadgesError: failure<boolean>('LOAD_USER_RACE_BADGES_ERROR'),
  resetUserRaceBadges: signal('RESET_USER_RACE_BADGES'),
}
