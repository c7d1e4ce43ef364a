import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { isIOS } from '@/config/platform'
import { Torvin } from '@/device/torvin'
import { withAppContext } from '@/shell/contexts'
import {
  getConnectedUser,
  initHealthKit,
  useQelStore,
  type InputsOf,
  type RootState,
} from '@/state'
import { importHealthData } from '@/state/health'
import { besideScreen } from './besideScreen'
import { useRunTriggers } from './useRunTriggers'

type Settings = InputsOf<typeof withAppContext>

const HealthImport = withAppContext((settings: Settings) => {
  const { hasHealthStepCount, hasHealthWorkouts, hasIOSHealthTracker } = settings
  const { dispatch } = useQelStore()
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const [askedFor, setAskedFor] = useState<string>()

  // Runs again for each member, since a sign-out stops the background deliveries of the health
  // store.
  useEffect(() => {
    if (!userId) return
    let isGone = false
    let unsubscribe: (() => void) | undefined
    const options = { withBackgroundDelivery: true }
    void initHealthKit(hasHealthStepCount, hasHealthWorkouts, options).then(() => {
      if (isGone || !hasIOSHealthTracker) return
      setAskedFor(userId)
      unsubscribe = Torvin.addListener('HKEvent', () => {
        void dispatch(importHealthData({ hasHealthStepCount, hasHealthWorkouts }))
      })
    })
    return () => {
      isGone = true
      unsubscribe?.()
    }
  }, [dispatch, hasHealthStepCount, hasHealthWorkouts, hasIOSHealthTracker, userId])

  // Until the request for permission has ended, there is nothing to read.
  return hasIOSHealthTracker && userId && askedFor === userId ? <ImportRuns {...settings} /> : null
})

const ImportRuns = (settings: Settings) => {
  const { dispatch } = useQelStore()
  const run = () => dispatch(importHealthData(settings))
  useRunTriggers({ isOn: true, onFirstLoad: run, onCatchUp: run })
  return null
}

/** On iOS, sends the days and workouts of the health store while the screen is mounted. */
export const withHealthImport = besideScreen(() => (isIOS ? <HealthImport /> : null))
