import { FeedContext, type FeedSettings } from '@/design-system/vek-ui/feed'
import type { Context } from 'react'
import { DashboardContext } from '@/shell/contexts'
import { createContextWrapper } from '@/state'

export const withDashboardContext = createContextWrapper(DashboardContext, settings => ({
  hasCreateActivityFeature: settings.hasCreateActivityFeature,
  noActivityKeys: settings.noActivityKeys,
  noAndroidStepTrackerKeys: settings.noAndroidStepTrackerKeys,
  noChallengesBackground: settings.noChallengesBackground,
  noConnectedAppsKeys: settings.noConnectedAppsKeys,
  noWalkingKeys: settings.noWalkingKeys,
  statsItems: settings.statsItems,
}))

export const withNoActivitiesContext = createContextWrapper(
  FeedContext as Context<FeedSettings | undefined>,
  ({ noActivities }) => ({ noActivitiesContext: noActivities }),
)
