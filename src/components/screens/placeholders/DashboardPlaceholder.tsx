import { useEffect } from 'react'
import { View } from 'react-native'
import {
  getUserRootGroup,
  injectUser,
  injectUserApps,
  createInjector,
  type InputsOf,
} from '@/state'
import { withHealthImport } from '../activities/withHealthImport'
import { withStepTracker } from '../activities/withStepTracker'
import { DashboardActivities } from './DashboardActivities'
import { PlaceholderScreen } from './PlaceholderScreen'

type DashboardProps = InputsOf<typeof injectUser> &
  InputsOf<typeof injectUserApps> &
  InputsOf<typeof injectRootGroup>

const injectRootGroup = createInjector({ actions: { getUserRootGroup } })

/** The tab bar waits for what the dashboard loads: the connected trackers and the company. */
const Dashboard = ({ getUserApps, getUserRootGroup: load, user, userSubTeam }: DashboardProps) => {
  useEffect(() => {
    getUserApps()
    // Once for each member.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [user._id])
  useEffect(() => {
    if (userSubTeam) load(userSubTeam)
    // Once for each group, however often the member is loaded.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [user._id, userSubTeam?._id])
  return (
    <>
      <View style={{ flex: 1, overflow: 'hidden' }}>
        <PlaceholderScreen />
      </View>
      <DashboardActivities />
    </>
  )
}

export const DashboardPlaceholder = withStepTracker(
  withHealthImport(injectUser(injectUserApps(injectRootGroup(Dashboard)))),
)
