import type { Challenge } from '@/engine/utils/records'

import { request } from '../shared/actions'

export interface RelatedDataReset {
  /** Nothing while the challenge has not been loaded. */
  challenge?: Partial<Challenge> | null
}

export const resetsActions = {
  resetRelatedChallengeData: request<RelatedDataReset>('QEL_RESET_RELATED_CHALLENGE_DATA'),
}
