import { getUserApps } from '../apps/actions'
import { isInit } from '../apps/selectors'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'
import { INCOMPLETE, NOTHING_TO_DO, requestRun, type RunOutcome } from './runQueue'

/** One way on which a phone's records reach the server. */
export interface Road<Item> {
  /** `isWhole` is false when a read has failed. */
  read: () => Promise<{ records: Item[]; isWhole: boolean }>
  /** Gives whether the server accepted the record. */
  post: (record: Item) => Promise<boolean>
  onAccepted?: (records: Item[]) => void | Promise<void>
  /** Gives whether the server has the new date. */
  movePullDate?: (lastAt: string) => Promise<boolean>
}

/**
 * Reads, posts, and moves the pull date. The next range starts from that date, so it moves only
 * when everything before it has arrived. Gives whether the run is complete.
 */
export const carryRecords = async <Item>(
  { read, post, onAccepted, movePullDate }: Road<Item>,
  signal: AbortSignal,
): Promise<boolean> => {
  // Not the moment of the last answer: midnight may pass before that.
  const readAt = new Date().toISOString()
  const { records, isWhole } = await read()
  if (signal.aborted) return false
  if (!records.length) return isWhole

  const answers = await Promise.all(records.map(record => post(record)))
  if (signal.aborted) return false
  const accepted = records.filter((_, position) => answers[position])
  if (accepted.length) await onAccepted?.(accepted)

  if (signal.aborted || !isWhole || accepted.length < records.length) return false
  return movePullDate ? movePullDate(readAt) : true
}

/** A run for the member who is signed in now. It begins once the connections are in the store. */
export const runForMember =
  (
    work: (userId: string, signal: AbortSignal) => AppThunk<Promise<RunOutcome>>,
  ): AppThunk<Promise<RunOutcome>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    if (!ids.id) return NOTHING_TO_DO
    return requestRun(async signal => {
      if (!isInit(getState())) await dispatch(getUserApps({ signal }))
      if (signal.aborted || !isSignedIn() || !isInit(getState())) return INCOMPLETE
      return dispatch(work(ids.id, signal))
    })
  }
