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

  const accepted = await postInTurn(records, post, signal)
  if (signal.aborted) return false
  if (accepted.length) await onAccepted?.(accepted)

  if (signal.aborted || !isWhole || accepted.length < records.length) return false
  return movePullDate ? movePullDate(readAt) : true
}

/** The number of requests that Android's HTTP client sends to one server at the same time. */
const MOST_POSTS = 5

/**
 * Posts the records, five at a time, and returns the accepted ones. Any further post would wait within
 * the HTTP client, where its time limit is already running. So after a long absence, a slow server
 * would never get the latest days.
 */
const postInTurn = async <Item>(
  records: Item[],
  post: Road<Item>['post'],
  signal: AbortSignal,
): Promise<Item[]> => {
  const accepted = new Set<Item>()
  let next = 0
  const postRest = async () => {
    while (next < records.length && !signal.aborted) {
      const record = records[next++]!
      if (await post(record)) accepted.add(record)
    }
  }
  await Promise.all(Array.from({ length: MOST_POSTS }, postRest))
  return records.filter(record => accepted.has(record))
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
