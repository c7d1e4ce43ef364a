import { inTime, limitWait } from '@/device/patience'
import { keepEqual } from '@/engine/utils/keepEqual'
import type { User, UserClientSettings, UserMetadata } from '@/engine/utils/records'
import type { RequestHandle } from './request'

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

/** The server replaces each of these parts as a whole. */
type MemberParts = Partial<User> & { settings?: UserClientSettings; metadata?: UserMetadata }

interface SentChange {
  /** Returns the changed parts. Applied once more, it must change nothing. */
  apply: (held: MemberParts) => MemberParts
  isAccepted: boolean
  /** False once its request has ended, and what that has undone is saved again. */
  isOpen: boolean
}

/** The changes of the member's record, in the order in which they were sent. */
let sentChanges: SentChange[] = []

/**
 * Sends a change of the member's record. Returns the changed parts once the server has accepted them.
 *
 * A slow server can carry out a change long after its turn, and undo what it has accepted since. So while
 * a request is open, each save also contains the changes accepted meanwhile. `repeat` has to send an empty
 * change. It is called if something has been undone, unless the member has signed out.
 */
export const sendChange = async <Parts extends MemberParts>(
  held: MemberParts,
  apply: (held: MemberParts) => Parts,
  send: (parts: Parts) => Promise<RequestHandle>,
  repeat: () => Promise<unknown>,
): Promise<Parts> => {
  const changes = sentChanges
  const own: SentChange = { apply, isAccepted: false, isOpen: true }
  const parts = apply(withAccepted(held))
  changes.push(own)
  const close = () => {
    own.isOpen = false
    if (!changes.some(({ isOpen }) => isOpen)) changes.length = 0
  }
  try {
    const { request } = await send(parts)
    await request
  } catch (error) {
    close()
    throw error
  }
  own.isAccepted = true
  const accepted = keepEqual(parts, pickLike(parts, withAccepted(parts)))
  const hasUndone = accepted !== parts && changes === sentChanges
  if (hasUndone) void repeat().then(close, close)
  else close()
  return accepted
}

const withAccepted = <Parts extends MemberParts>(held: Parts): Parts =>
  sentChanges.reduce(
    (merged, { apply, isAccepted }) => (isAccepted ? { ...merged, ...apply(merged) } : merged),
    held,
  )

/** Adds to a loaded member the accepted changes that a late one may have undone. */
export const withSentChanges = (user: User): User => {
  if (!sentChanges.length || !user?.client) return user
  const { information, settings: held } = user.client
  const parts = withAccepted({ ...user, settings: held, metadata: information?.metadata })
  const { settings, metadata, ...fields } = parts
  const client = { ...user.client, settings, information: { ...information, metadata } }
  return { ...fields, client }
}

const pickLike = <Parts extends object>(parts: Parts, from: Parts): Parts =>
  Object.fromEntries(Object.keys(parts).map(name => [name, from[name as keyof Parts]])) as Parts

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
  sentChanges = []
  last = Promise.resolve()
}
