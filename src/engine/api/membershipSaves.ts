let last: Promise<unknown> = Promise.resolve()
let session = {}
let endedSaves = 0

/**
 * Saves of the member's membership replace whole parts of it, so they go out one after another,
 * in the order in which they were asked, whoever asks. `save` is called when its turn comes and
 * reads only then what to lay its change over. A refused one does not hold up the next.
 *
 * Gives what `save` gives; nothing, without calling it, when the member signed out before.
 */
export const queueMembershipSave = <Answer>(
  save: () => Promise<Answer>,
): Promise<Answer | undefined> => {
  const askedIn = session
  const turn = last.then(() =>
    askedIn === session ? save().finally(() => endedSaves++) : undefined,
  )
  last = turn.catch(() => undefined)
  return turn
}

/**
 * Reads a record that such saves change. When one has ended meanwhile, the answer may be older than
 * it, and a later save would send the old values back. So the record is read again then.
 */
export const readMembership = async <Answer>(read: () => Promise<Answer>): Promise<Answer> => {
  const [readIn, endedBefore] = [session, endedSaves]
  const answer = await read()
  const isCurrent = endedBefore === endedSaves || readIn !== session
  return isCurrent ? answer : readMembership(read)
}

/** For signing out: saves that still wait are not sent, nor do the next member's wait for them. */
export const dropMembershipSaves = () => {
  session = {}
  last = Promise.resolve()
}
