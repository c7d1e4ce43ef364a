import type { StepDay } from '@/device/stepStoreTypes'
import { isTimezoneOutdated } from '@/device/timezone'

export interface RunOutcome {
  /** Nothing is left that a further run would have to make up for. */
  isComplete: boolean
  /** Android: what was read, whether or not it reached the server. */
  days?: StepDay[]
}

/** Once the signal is given it sends, moves, marks and shows nothing more. */
type Work = (signal: AbortSignal) => Promise<RunOutcome>
type Caller = (outcome: RunOutcome) => void

export const NOTHING_TO_DO: RunOutcome = { isComplete: true }
export const INCOMPLETE: RunOutcome = { isComplete: false }

/** Requests have no time limit, and timers stand still in the background: the next trigger looks. */
const LONGEST_RUN = 60_000

let running: { startedAt: number; abortion: AbortController; callers: Caller[] } | undefined
let waiting: { work: Work; callers: Caller[] } | undefined
let isBehind = false

/**
 * One run at a time, on all roads together. Whatever asks during a run shares one more after it.
 * Ends with the run that served the caller, and never rejects.
 */
export const requestRun = (work: Work): Promise<RunOutcome> =>
  new Promise(resolve => {
    waiting = { work, callers: [...(waiting?.callers ?? []), resolve] }
    // The member may have set the clock back.
    if (running && Math.abs(Date.now() - running.startedAt) > LONGEST_RUN) {
      running.abortion.abort()
      waiting.callers.push(...running.callers)
      running = undefined
    }
    if (!running) void runNext()
  })

/** The last run was incomplete, or has not ended. */
export const isRunOwed = (): boolean => isBehind

/** For a change of the credentials: a late post would leave with the next member's token. */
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

  // The days would be cut at the midnights of the zone that the member has left.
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
