import type { StepDay, StepRange } from '@/device/stepStoreTypes'
import { storeOwnTotals, type PhoneOwner } from './ranges'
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
 * last phone sent as many steps is left out, and so is a total that this phone has already sent.
 */
export const carrySteps = async (
  { range, owner, onRead, ...road }: StepRoad,
  signal: AbortSignal,
): Promise<RunOutcome> => {
  let days: StepDay[] = []
  let changed: StepDay[] = []
  const read = async () => {
    days = ((await getGoogleFitSteps(range)) ?? []).filter(
      ({ date, value }) => value > (owner.sentTotals?.[date] ?? 0),
    )
    changed = days.filter(({ date, value }) => value !== owner.ownTotals?.[date])
    if (!signal.aborted) {
      onRead?.(days)
      // A post can arrive although its run fails. The day must then go again, whatever its total.
      if (changed.length) await storeOwnTotals(owner, changed, { areSent: false })
    }
    return { records: changed, isWhole: true }
  }
  const isComplete = await carryRecords({ ...road, read }, signal)
  if (signal.aborted) return INCOMPLETE
  // Until the pull date has moved, the totals must go again: a run that sends nothing never moves it.
  if (isComplete && changed.length && road.movePullDate) {
    await storeOwnTotals(owner, changed, { areSent: true })
  }
  return { isComplete, days }
}
