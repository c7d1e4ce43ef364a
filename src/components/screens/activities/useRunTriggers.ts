import NetInfo from '@react-native-community/netinfo'
import { useEffect, useEffectEvent } from 'react'
import { useSelector } from 'react-redux'
import { onReturnToFront } from '@/device/appState'
import {
  getConnectedUser,
  getUserApps,
  isFirstLoadOver,
  useQelStore,
  type RootState,
} from '@/state'
import { isInit } from '@/state/apps/selectors'
import { isRunOwed } from '@/state/health'

interface RunTriggers {
  /** The member's connections allow for runs. */
  isOn: boolean
  /** Once the member's connections and first feed are there, and again after connecting anew. */
  onFirstLoad: () => void
  /** After an incomplete run, when the member or the network comes back. */
  onCatchUp: () => void
  catchesUpAtEveryReturn?: boolean
}

/** The moments at which both systems start a run. */
export const useRunTriggers = (triggers: RunTriggers) => {
  const store = useQelStore()
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const hasConnections = useSelector(isInit)
  const hasFeed = useSelector(isFirstLoadOver)

  const isReady = triggers.isOn && hasConnections && hasFeed
  const start = useEffectEvent(triggers.onFirstLoad)
  useEffect(() => {
    if (userId && isReady) start()
  }, [isReady, userId])

  // Their load has failed. When they come, the first run follows by itself.
  const areConnectionsLate = hasFeed && !hasConnections
  useEffect(() => {
    if (areConnectionsLate) void store.dispatch(getUserApps())
  }, [areConnectionsLate, store])

  const catchUp = useEffectEvent((isDue?: boolean) => {
    if (areConnectionsLate) void store.dispatch(getUserApps())
    else if (isDue || isRunOwed()) triggers.onCatchUp()
  })
  const { catchesUpAtEveryReturn } = triggers
  useEffect(() => onReturnToFront(() => catchUp(catchesUpAtEveryReturn)), [catchesUpAtEveryReturn])
  useEffect(() => {
    let wasOffline = false
    return NetInfo.addEventListener(({ isConnected }) => {
      if (wasOffline && isConnected) catchUp()
      wasOffline = isConnected === false
    })
  }, [])
}
