import type { StepDay, StepRange } from '@/device/stepStoreTypes'
import type { PhoneOwner } from './ranges'
import { carryRecords, type Road } from './run'
import { INCOMPLETE, type RunOutcome } from './runQueue'
import { getGoogleFitSteps } from './stepService'

interface StepRoad extends Omit<Road<StepDay>, 'read'> {
  range: StepRange
  owner: PhoneOwner
  onRead?: (days: StepDay[]) => void
}

/**
 * Reads and sends the steps on Android, both from a screen and from the background task. A single
 * read covers all days of the range. A total replaces the one before, so a day on which the member's
 * last phone sent as many steps is left out.
 */
export const carrySteps = async (
  { range, owner, onRead, ...road }: StepRoad,
  signal: AbortSignal,
): Promise<RunOutcome> => {
  let days: StepDay[] = []
  const read = async () => {
    days = ((await getGoogleFitSteps(range)) ?? []).filter(
      ({ date, value }) => value > (owner.sentTotals?.[date] ?? 0),
    )
    if (!signal.aborted) onRead?.(days)
    return { records: days, isWhole: true }
  }
  const isComplete = await carryRecords({ ...road, read }, signal)
  return signal.aborted ? INCOMPLETE : { isComplete, days }
}
