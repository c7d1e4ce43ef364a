export type TrackerName = 'mixpanel' | 'braze' | 'adjust'

/** The stored privacy consent: {} when nothing is stored, undefined when it cannot be read. */
export type StoredConsent = { validationDate?: number; cookies?: Record<string, boolean> }

let latestAnswer: Partial<Record<string, boolean>> = {}

/** Remembers the member's latest choice, so that a refusal counts before it has been stored. */
export function noteAnswer(cookies: typeof latestAnswer) {
  latestAnswer = cookies
}

/** Returns whether a tracker may start. The member's own choice overrides `allowedTrackers`. */
export function mayTrackerStart({
  tracker,
  consent,
  allowedTrackers,
}: {
  tracker: TrackerName
  consent: StoredConsent | undefined
  allowedTrackers?: Partial<Record<string, boolean>>
}): boolean {
  if (!consent || latestAnswer[tracker] === false) return false
  const answer = consent.cookies?.[tracker]
  if (answer !== undefined) return answer
  return tracker !== 'adjust' && allowedTrackers?.[tracker] !== false
}
