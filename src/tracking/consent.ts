export type TrackerName = 'mixpanel' | 'braze' | 'adjust'

/** The stored privacy consent: {} when nothing is stored, absent when it cannot be read. */
export type StoredConsent = { validationDate?: number; cookies?: Record<string, boolean> }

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
  if (!consent) return false
  const answer = consent.cookies?.[tracker]
  if (answer !== undefined) return answer
  return tracker !== 'adjust' && allowedTrackers?.[tracker] !== false
}
