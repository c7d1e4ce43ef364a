import type { StepDay, StepRange } from '@/device/stepStoreTypes'
import { storeOwnDays, type OwnDay, type PhoneOwner, type StepsByDay } from './ranges'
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

/** The result of `post`, or "overtaken" if the feed has more steps for the day. */
type Answer = boolean | undefined | 'overtaken'

/**
 * Reads and sends the steps on Android, both from a screen and from the background task. A single
 * read covers all days of the range. A total replaces the one before, so a day on which the member's
 * last phone sent as many steps is left out, and so is a total that this phone has already sent,
 * unless `OwnDay` gives a reason to send it once more.
 */
export const carrySteps = async (
  { range, owner, onRead, post, onAccepted, movePullDate, readFeedTotals }: StepRoad,
  signal: AbortSignal,
): Promise<RunOutcome> => {
  let days: StepDay[] = []
  let due: StepDay[] = []
  const ownDayOf = ({ date }: StepDay): OwnDay => owner.ownDays?.[date] ?? {}
  // Without `ownDays`, it is unknown what the phone has sent.
  const isRepeat = (day: StepDay) => !owner.ownDays || day.value === ownDayOf(day).steps
  const store = (describe: (day: StepDay) => OwnDay) =>
    storeOwnDays(owner, Object.fromEntries(due.map(day => [day.date, describe(day)])))

  const read = async () => {
    days = ((await getGoogleFitSteps(range)) ?? []).filter(
      ({ date, value }) => value > (owner.sentTotals?.[date] ?? 0),
    )
    due = days.filter(day => {
      const { lacksClientId, runsOwed, steps } = ownDayOf(day)
      return day.value !== steps || Boolean(runsOwed || (lacksClientId && readFeedTotals))
    })
    if (!signal.aborted) {
      onRead?.(days)
      // If the process ends during a post, its response is lost too.
      if (due.length) await store(day => ({ ...ownDayOf(day), runsOwed: 2 }))
    }
    return { records: due, isWhole: true }
  }

  let feedTotals: Promise<StepsByDay | undefined> | undefined
  const send = async (day: StepDay): Promise<Answer> => {
    if (readFeedTotals && isRepeat(day)) {
      feedTotals ??= readFeedTotals(due[0]!.date).catch(() => undefined)
      const totals = await feedTotals
      if (!totals) return false
      // The member has walked further with a newer phone.
      if ((totals[day.date] ?? 0) > day.value) return 'overtaken'
    }
    return post(day)
  }

  const answers = new Map<StepDay, Answer>()
  const isComplete = await carryRecords(
    {
      read,
      post: async day => {
        const answer = await send(day)
        answers.set(day, answer)
        return Boolean(answer)
      },
      onAccepted: accepted => onAccepted?.(accepted.filter(day => !isRepeat(day))),
      // The member's phones share this date, so a run that has sent nothing leaves it.
      movePullDate:
        movePullDate &&
        (async lastAt => ![...answers.values()].includes(true) || movePullDate(lastAt)),
    },
    signal,
  )
  if (signal.aborted) return INCOMPLETE

  const hasMovedDate = isComplete && Boolean(movePullDate)
  const settle = (day: StepDay): OwnDay => {
    const before = ownDayOf(day)
    const answer = answers.get(day)
    if (answer === undefined) return { ...before, runsOwed: 2 }
    if (answer === 'overtaken') return { steps: day.value }
    if (!answer) return before
    return {
      steps: day.value,
      lacksClientId: !readFeedTotals || undefined,
      runsOwed: Math.max((before.runsOwed ?? 0) - 1, hasMovedDate ? 0 : 1) || undefined,
    }
  }
  if (due.length) await store(settle)
  return { isComplete, days }
}
