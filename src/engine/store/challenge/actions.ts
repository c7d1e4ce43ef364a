import type { Languages } from '@/engine/utils/display'
import type { Challenge, ChallengeStats } from '@/engine/utils/records'

import { action, failure, request, signal } from '../shared/actions'

export interface ChallengeRequest extends Languages {
  /** Id or slug. */
  challengeId: string
  clientId: string
}

export interface ChallengeStatsRequest {
  challengeId: string
  clientId: string
  /** Asks for the numbers of this group within the challenge. */
  groupId?: string
}

export const challengeActions = {
  loadChallenge: request<ChallengeRequest>('QEL_LOAD_CHALLENGE_REQUEST'),
  loadChallengeError: failure('QEL_LOAD_CHALLENGE_ERROR'),
  loadChallengeStats: request<ChallengeStatsRequest>('QEL_LOAD_CHALLENGE_STATS_REQUEST'),
  loadChallengeStatsError: failure('QEL_LOAD_CHALLENGE_STATS_ERROR'),
  loadChallengeStatsSuccess: action(
    'QEL_LOAD_CHALLENGE_STATS_SUCCESS',
    (answer: { data: ChallengeStats }) => ({ ...answer }),
  ),
  loadChallengeSuccess: action('QEL_LOAD_CHALLENGE_SUCCESS', (answer: { data: Challenge }) => ({
    ...answer,
  })),
  resetChallenge: signal('QEL_RESET_CHALLENGE'),
}
