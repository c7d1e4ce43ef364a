import type { Languages } from '@/engine/utils/display'
import type { Challenge, Client, User, UserApp } from '@/engine/utils/records'

import { action, failure, request, signal } from '../shared/actions'

export interface BeginnerCheck {
  client: Pick<Client, '_id' | 'features'>
  user: Pick<User, '_id' | 'client'>
  userApps?: UserApp[] | null
}

export interface BeginnerChallengeRequest extends Languages {
  challengeId: string
  clientId: string
}

export const beginnerChallengeActions = {
  loadBeginnerChallenge: request<BeginnerChallengeRequest>('LOAD_BEGINNER_CHALLENGE'),
  loadBeginnerChallengeSuccess: action('LOAD_BEGINNER_CHALLENGE_SUCCESS', (data: Challenge) => ({
    data,
  })),
  loadBeginnerChallengeError: failure('LOAD_BEGINNER_CHALLENGE_ERROR'),
  setShouldDisplayBeginnerTooltip: action('SET_BEGINNER_CHALLENGE_TOOLTIP', (value: boolean) => ({
    value,
  })),
  setShouldFetchBeginnerChallenge: action('SET_BEGINNER_CHALLENGE_FETCH', (value: boolean) => ({
    value,
  })),
  checkBeginnerChallenge: request<BeginnerCheck>('CHECK_BEGINNER_CHALLENGE'),
  clearBeginnerChallenge: signal('CLEAR_BEGINNER_CHALLENGE'),
}
