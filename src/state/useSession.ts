import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { useIsOffline } from '@/device/networkEvents'
import { getAreTextsMissing, initAppLanguage } from '@/i18n'
import { setStore } from './appStore/actions'
import { getStoreClientId } from './appStore/selectors'
import { setClient } from './clientApp/actions'
import { getClient } from './clientApp/selectors'
import type { AppThunk, QelStore, RootState } from './getQelStore'
import { useQelStore } from './storeHooks'
import { isUserMissing } from './users/selectors'
import { loadUser } from './users/session'

/**
 * Starts the session: finds the country, then loads the member and the client. Failed loads are
 * repeated until they succeed.
 */
export const useSession = () => {
  const store = useQelStore()
  useEffect(() => {
    store.dispatch(setStore())
  }, [store])

  const clientId = useSelector(getStoreClientId)
  const isOffline = useIsOffline()
  const startedFor = useRef<string>(undefined)
  useEffect(() => {
    if (!clientId || isOffline) return
    const isFirst = startedFor.current !== clientId
    startedFor.current = clientId
    const leave = [
      keepStarted(store, isUserMissing, loadUser, isFirst),
      keepStarted(store, isClientMissing, () => setClient({ clientId }), isFirst),
      // `setClient` has already requested the translations once.
      keepStarted(store, getAreTextsMissing, initAppLanguage, false),
    ]
    return () => leave.forEach(stop => stop())
  }, [clientId, isOffline, store])
}

/** Whether the store has no client record, or still that of the previous country. */
const isClientMissing = (state: RootState) => getClient(state)._id !== getStoreClientId(state)

const SHORTEST_PAUSE = 2000
const LONGEST_PAUSE = 30_000

/**
 * Dispatches `start` if something is missing, and again after growing pauses while it fails.
 * Returns a function that stops this.
 */
const keepStarted = (
  store: QelStore,
  isMissing: (state: RootState) => boolean,
  start: () => AppThunk<Promise<unknown>>,
  isFirst: boolean,
) => {
  let pause = SHORTEST_PAUSE
  let timer: ReturnType<typeof setTimeout> | undefined
  let isRunning = false
  let isOver = false

  const run = async () => {
    isRunning = true
    await store.dispatch(start())
    isRunning = false
    if (isMissing(store.getState())) waitAndRun()
    else pause = SHORTEST_PAUSE
  }
  const waitAndRun = () => {
    if (isOver || isRunning || timer) return
    timer = setTimeout(() => {
      timer = undefined
      // A sign-in may have loaded it meanwhile.
      if (isMissing(store.getState())) void run()
    }, pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
  }

  if (isFirst || isMissing(store.getState())) void run()
  const unsubscribe = store.subscribe(() => {
    if (isMissing(store.getState())) waitAndRun()
  })
  return () => {
    isOver = true
    unsubscribe()
    clearTimeout(timer)
  }
}
