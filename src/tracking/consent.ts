export type TrackerName = 'mixpanel' | 'braze' | 'adjust'

/** The stored privacy consent: {} when nothing is stored, absent when it cannot be read. */
export type StoredConsent = { validationDate?: number; cookies?: Record<string, boolean> }

let latestAnswer: Partial<Record<string, boolean>> = {}

/** A refusal counts at once: before it is stored, and for who has read the storage earlier. */
export function noteAnswer(cookies: typeof latestAnswer) {
  latestAnswer = cookies
}

/** Whether a tracker may start. The member's own answer counts before the client's list. */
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
