import { getUserApps } from '../apps/actions'
import { isInit } from '../apps/selectors'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'
import { INCOMPLETE, NOTHING_TO_DO, requestRun, type RunOutcome } from './runQueue'

/** How records of one kind get from the phone to the server. */
export interface Road<Item> {
  /** Reads the records. `isWhole` is false if a part could not be read. */
  read: () => Promise<{ records: Item[]; isWhole: boolean }>
  /** Returns whether the server accepted the record. */
  post: (record: Item) => Promise<boolean>
  onAccepted?: (records: Item[]) => void | Promise<void>
  /** Returns whether the server has saved the new date. */
  movePullDate?: (lastAt: string) => Promise<boolean>
}

/**
 * Reads the records, sends them, and moves the pull date. The next range starts from that date, so
 * it moves only if all records before it have arrived. Returns whether the run is complete.
 */
export const carryRecords = async <Item>(
  { read, post, onAccepted, movePullDate }: Road<Item>,
  signal: AbortSignal,
): Promise<boolean> => {
  // Taken before the read, since midnight may pass before the last response.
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

/** Runs `work` for the member who is signed in, once the store holds the tracker connections. */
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
