import type { StepDay } from '@/device/stepStoreTypes'
import { isTimezoneOutdated } from '@/device/timezone'

export interface RunOutcome {
  /** Whether there is nothing left for a further run to send. */
  isComplete: boolean
  /** The steps that were read, whether or not they reached the server. Android only. */
  days?: StepDay[]
}

/** Once `signal` aborts, the function must not send, store or show anything more. */
type Work = (signal: AbortSignal) => Promise<RunOutcome>
type Caller = (outcome: RunOutcome) => void

export const NOTHING_TO_DO: RunOutcome = { isComplete: true }
export const INCOMPLETE: RunOutcome = { isComplete: false }

/**
 * The longest time for a run, in milliseconds. The next `requestRun` checks it, since timers stop in
 * the background.
 */
const LONGEST_RUN = 60_000

let running: { startedAt: number; abortion: AbortController; callers: Caller[] } | undefined
let waiting: { work: Work; callers: Caller[] } | undefined
let isBehind = false

/**
 * Runs `work` when no other run is active. All calls during a run share one further run. Resolves
 * with the outcome of the run that served the caller, and never rejects.
 */
export const requestRun = (work: Work): Promise<RunOutcome> =>
  new Promise(resolve => {
    waiting = { work, callers: [...(waiting?.callers ?? []), resolve] }
    // The difference is negative if the member has set the clock back.
    if (running && Math.abs(Date.now() - running.startedAt) > LONGEST_RUN) {
      running.abortion.abort()
      waiting.callers.push(...running.callers)
      running = undefined
    }
    if (!running) void runNext()
  })

/** Whether the last run was incomplete or has not ended. */
export const isRunOwed = (): boolean => isBehind

/**
 * Cancels all runs. Called when the credentials change, since a late request would be sent with the
 * next member's token.
 */
export const cancelRuns = (): void => {
  const callers = [...(running?.callers ?? []), ...(waiting?.callers ?? [])]
  running?.abortion.abort()
  running = waiting = undefined
  for (const tell of callers) tell(INCOMPLETE)
}

const runNext = async () => {
  if (!waiting) return
  const { callers, work } = waiting
  const run = { startedAt: Date.now(), abortion: new AbortController(), callers }
  running = run
  waiting = undefined
  isBehind = true

  // With an outdated time zone, the days would start at the midnights of the zone that the member
  // has left.
  const outcome = isTimezoneOutdated()
    ? INCOMPLETE
    : await work(run.abortion.signal).catch(error => {
        console.warn('The health data were not sent', error)
        return INCOMPLETE
      })
  if (running !== run) return
  running = undefined
  isBehind = !outcome.isComplete
  for (const tell of callers) tell(outcome)
  void runNext()
}
