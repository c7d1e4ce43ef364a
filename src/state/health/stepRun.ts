import type { StepDay, StepRange } from '@/device/stepStoreTypes'
import { storeOwnDays, type PhoneOwner, type StepsByDay } from './ranges'
import { carryRecords, type Road } from './run'
import { INCOMPLETE, type RunOutcome } from './runQueue'
import { getGoogleFitSteps } from './stepService'

interface StepRoad extends Omit<Road<StepDay>, 'read'> {
  range: StepRange
  owner: PhoneOwner
  onRead?: (days: StepDay[]) => void
  /**
   * Reads the daily totals of the member's feed, back to that day. Missing in the background task,
   * whose posts also lack the `clientId`.
   */
  readFeedTotals?: (since: string) => Promise<StepsByDay>
}

/**
 * Reads and sends the steps on Android, both from a screen and from the background task. A single
 * read covers all days of the range. A total replaces the one before, so a day on which the member's
 * last phone sent as many steps is left out, and so is a total that this phone has already sent,
 * unless `OwnDay` gives a reason to send it once more.
 */
export const carrySteps = async (
  { range, owner, onRead, onAccepted, readFeedTotals, ...road }: StepRoad,
  signal: AbortSignal,
): Promise<RunOutcome> => {
  const before = owner.ownDays ?? {}
  const ownDays = { ...before }
  // Without `ownDays`, it is unknown what the phone has sent.
  const isRepeat = ({ date, value }: StepDay) => !owner.ownDays || value === before[date]?.steps
  let days: StepDay[] = []
  let accepted: StepDay[] = []

  const read = async () => {
    days = ((await getGoogleFitSteps(range)) ?? []).filter(
      ({ date, value }) => value > (owner.sentTotals?.[date] ?? 0),
    )
    if (!signal.aborted) onRead?.(days)
    const due = days.filter(({ date, value }) => {
      const { lacksClientId, runsOwed, steps } = before[date] ?? {}
      return value !== steps || Boolean(runsOwed || (lacksClientId && readFeedTotals))
    })

    const firstRepeat = due.find(isRepeat)
    const feedTotals =
      firstRepeat && readFeedTotals
        ? await readFeedTotals(firstRepeat.date).catch(() => undefined)
        : {}
    const known = feedTotals ? due : due.filter(day => !isRepeat(day))
    // The member has walked further with a newer phone.
    const isOvertaken = (day: StepDay) => isRepeat(day) && (feedTotals?.[day.date] ?? 0) > day.value
    for (const day of known) {
      // If the process ends during a post, its response is lost too.
      ownDays[day.date] = isOvertaken(day)
        ? { steps: day.value }
        : { ...before[day.date], runsOwed: 2 }
    }
    if (known.length && !signal.aborted) await storeOwnDays(owner, ownDays)
    return { records: known.filter(day => !isOvertaken(day)), isWhole: Boolean(feedTotals) }
  }

  const isComplete = await carryRecords(
    {
      ...road,
      read,
      onAccepted: records => {
        accepted = records
        return onAccepted?.(records.filter(day => !isRepeat(day)))
      },
    },
    signal,
  )
  if (signal.aborted) return INCOMPLETE

  const runsForDate = isComplete && road.movePullDate ? 0 : 1
  for (const { date, value } of accepted) {
    ownDays[date] = {
      steps: value,
      lacksClientId: !readFeedTotals || undefined,
      runsOwed: Math.max((before[date]?.runsOwed ?? 0) - 1, runsForDate) || undefined,
    }
  }
  if (accepted.length) await storeOwnDays(owner, ownDays)
  return { isComplete, days }
}
