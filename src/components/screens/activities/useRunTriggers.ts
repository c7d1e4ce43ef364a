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
  /** Whether the member's connections allow runs, which send the phone's health data. */
  isOn: boolean
  /** Called once the member's connections and first feed are loaded, and again after connecting anew. */
  onFirstLoad: () => void
  /** Called when the member or the network comes back after an incomplete run. */
  onCatchUp: () => void
  catchesUpAtEveryReturn?: boolean
}

/** Starts the runs that send health data, at the same moments on iOS and Android. */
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

  // A feed without connections means that loading the connections has failed. Once they are loaded,
  // the first run follows by itself.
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
