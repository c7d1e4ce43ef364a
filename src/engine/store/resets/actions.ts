import type { Challenge } from '@/engine/utils/records'

import { request } from '../shared/actions'

export interface RelatedDataReset {
  /** Null or undefined until the challenge is loaded. */
  challenge?: Partial<Challenge> | null
}

export const resetsActions = {
  resetRelatedChallengeData: request<RelatedDataReset>('QEL_RESET_RELATED_CHALLENGE_DATA'),
}
