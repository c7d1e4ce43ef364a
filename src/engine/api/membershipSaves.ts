import { inTime, limitWait } from '@/device/patience'

/** Milliseconds that a log-out or a restart waits for saves. */
const LEAVING_PATIENCE = 5000

let last: Promise<unknown> = Promise.resolve()
let session = {}
let endedSaves = 0

/**
 * Queues a save of the member's membership. Each save replaces whole parts of it, so all callers
 * share one queue. `save` is called when its turn comes, and has to read the current membership
 * only then. A failed save does not block the next. One without a response fails after 30 seconds.
 *
 * Returns the result of `save`. If the member signs out first, `save` is not called and the result
 * is undefined.
 */
export const queueMembershipSave = <Answer>(
  save: () => Promise<Answer>,
): Promise<Answer | undefined> => {
  const askedIn = session
  const turn = last.then(() =>
    askedIn === session ? inTime(save().finally(() => endedSaves++)) : undefined,
  )
  last = turn.catch(() => undefined)
  return turn
}

/**
 * Reads a record that membership saves change. If a save finishes during the request, the response
 * may be older than the save, and a later save would send the old values back. So the record is
 * read again.
 */
export const readMembership = async <Answer>(read: () => Promise<Answer>): Promise<Answer> => {
  const [readIn, endedBefore] = [session, endedSaves]
  const answer = await read()
  const isCurrent = endedBefore === endedSaves || readIn !== session
  return isCurrent ? answer : readMembership(read)
}

/**
 * Resolves once all saves have ended, including the queued ones, or after five seconds. A log-out
 * and a restart wait for this, since they drop whatever is still queued.
 */
export const waitForMembershipSaves = () =>
  new Promise<void>(resolve => {
    const stopWaiting = limitWait(resolve, LEAVING_PATIENCE)
    const follow = async (awaited: typeof last): Promise<void> => {
      await awaited
      if (awaited !== last) return follow(last)
      stopWaiting()
      resolve()
    }
    void follow(last)
  })

/** Called on sign-out. Drops queued saves, so that the next member's saves do not wait for them. */
export const dropMembershipSaves = () => {
  session = {}
  last = Promise.resolve()
}
