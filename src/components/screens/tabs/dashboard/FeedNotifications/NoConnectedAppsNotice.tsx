import { ScreenNames } from '@/config/routes'
import { withAppContext } from '@/shell/contexts'
import { AppGrid, type SelectedApp } from '@/shell/kit/AppGrid/AppGrid'
import { useOpenScreen } from '@/shell/navigation'
import { trackPairingOutcome, watchPairing } from '@/shell/webPages'
import {
  compose,
  filterAppsByType,
  getAppConnectPage,
  injectClient,
  injectRefreshDashboard,
  injectUserApps,
  withI18n,
  type InputsOf,
} from '@/state'
import { withTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'
import { withDashboardContext } from '../contextWrappers'
import { FeedNotificationCard, NoticePicture } from './FeedNotificationCard'

const wrap = compose(
  injectUserApps,
  injectRefreshDashboard,
  withDashboardContext,
  withAppContext,
  injectClient,
  withI18n,
  withTheme,
)

const Notice = ({
  noConnectedAppsKeys: keys,
  supportedApps,
  t,
  theme,
  ...inputs
}: InputsOf<typeof wrap>) => {
  const openScreen = useOpenScreen()

  const pair = async (app: SelectedApp) => {
    const path = await getAppConnectPage({ app })

    const onNavigationChange = watchPairing(async isPaired => {
      trackPairingOutcome(mixpanelValues.DASHBOARD, app.name, isPaired)
      // The pairing page closes itself only after a success. The member may then have left the home
      // tab before the trackers have loaded.
      if (!isPaired) return openScreen(ScreenNames.TAB_DASHBOARD)
      await inputs.getUserApps()
      inputs.refreshDashboard(inputs.hasTeamFeature, inputs.loadRankingOnDashboardRefresh)
    })
    MixpanelService.track(mixpanelEvents.APPLICATION_CONNECTION_OPTION_SELECTED, {
      [mixpanelParams.ENTRY_POINT]: mixpanelValues.DASHBOARD,
      [mixpanelParams.PROVIDER]: app.name,
    })
    openScreen(ScreenNames.WEBVIEW, { path, connect: false, absolute: true, onNavigationChange })
  }
  return (
    <>
      <FeedNotificationCard
        animation={<NoticePicture picture={keys?.image} />}
        circleBackground={theme.colors.grey20}
        subTitle={keys?.subTitle && t(keys.subTitle)}
        title={t('feed.notifications.noconnectedapps.title')}
        visualPlacement={5}
        visualSize={200}
      />
      <AppGrid apps={filterAppsByType(supportedApps?.apps, ['oauth'])} onSelectApp={pair} />
    </>
  )
}

/** Offers the trackers that are connected on a web page. */
export const NoConnectedAppsNotice = wrap(Notice)
