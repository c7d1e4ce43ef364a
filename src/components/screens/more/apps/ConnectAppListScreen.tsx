import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { HelpIcon } from '@/icons'
import { AppGrid, type SelectedApp } from '@/shell/kit/AppGrid/AppGrid'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { defineScreen, returnToTabs, type ScreenProps } from '@/shell/navigation'
import { trackPairingOutcome, useOpenPage, watchPairing } from '@/shell/webPages'
import {
  filterAppsByType,
  followMember,
  getAppConnectPage,
  getSupportedApps,
  getUserApps,
  hasNoApps,
  useQelStore,
} from '@/state'
import { getUserApps as getConnections } from '@/state/apps/selectors'
import { readableOn, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'
import { IncompatibleAppsList } from '../../onboarding'
import { MorePage } from '../MorePage'
import { showError, showOutcome } from '../outcomes'
import { useConnections } from './connections'

const entryPoint = { [mixpanelParams.ENTRY_POINT]: mixpanelValues.MORE_MENU }

/** The client's trackers. A connected one opens its details, and any other its pairing page. */
const Screen = ({ navigation }: ScreenProps<typeof ScreenNames.MORE_CONNECT_APP_LIST>) => {
  const t = useTranslation()
  const { dispatch, getState } = useQelStore()
  const { apps, suggestedFallbackApp, unsupportedApps } = useSelector(getSupportedApps) ?? {}
  const userApps = useSelector(getConnections)
  const { hasFailed, retry } = useConnections()
  useEffect(() => {
    if (hasNoApps(getState())) void dispatch(getUserApps())
    MixpanelService.track(mixpanelEvents.APPLICATION_CONNECTION_OPTIONS_SHOWN, entryPoint)
  }, [dispatch, getState])

  const endPairing = async ({ display, name }: SelectedApp, isPaired: boolean) => {
    trackPairingOutcome(mixpanelValues.MORE_MENU, name, isPaired)
    if (!isPaired) {
      dispatch(showError())
      // The pairing page lies over the tabs, and closes itself only after a success.
      return returnToTabs(navigation)
    }
    const { isSignedIn } = followMember(getState)
    await dispatch(getUserApps())
    if (!isSignedIn()) return
    const provider = display?.label ?? name
    dispatch(showOutcome('success', t('settings.more.connectApps.connectedApp', { provider })))
    if (navigation.isFocused())
      navigation.replace(ScreenNames.MORE_CONNECT_APP_DETAILS, { appName: name })
  }

  const select = async (app: SelectedApp) => {
    if (app.connectionStatus.isValid)
      return navigation.navigate(ScreenNames.MORE_CONNECT_APP_DETAILS, { appName: app.name })
    try {
      const path = await getAppConnectPage({ app })
      // The member has left the screen, or an earlier press has already opened a page.
      if (!navigation.isFocused()) return
      MixpanelService.track(mixpanelEvents.APPLICATION_CONNECTION_OPTION_SELECTED, {
        ...entryPoint,
        [mixpanelParams.PROVIDER]: app.name,
      })
      navigation.push(ScreenNames.WEBVIEW, {
        path,
        connect: false,
        absolute: true,
        onNavigationChange: watchPairing(isPaired => endPairing(app, isPaired)),
      })
    } catch (error) {
      console.warn(error)
    }
  }

  return (
    <MorePage footer={<HelpButton />} title={t('more.connectApps.title')}>
      <View style={styles.grid}>
        <AppGrid
          apps={filterAppsByType(apps, ['oauth', 'client'])}
          onSelectApp={select}
          userApps={userApps}
        />
      </View>
      {hasFailed && <LoadState hasFailed onRetry={retry} />}
      {unsupportedApps?.length ? (
        <IncompatibleAppsList
          mixpanelEntryPoint={mixpanelValues.MORE_MENU}
          suggestedFallbackApp={suggestedFallbackApp}
          unsupportedApps={unsupportedApps}
        />
      ) : null}
    </MorePage>
  )
}

const HelpButton = () => {
  const t = useTranslation()
  const openPage = useOpenPage()
  return (
    <VekButton
      buttonStyle={styles.help}
      icon={<HelpIcon color={readableOn(useTheme().colors.primary)} />}
      onPress={() => openPage(t('more.needhelp.link'))}
      title={t('global.button.needHelp')}
      titleStyle={styles.helpTitle}
      type="round"
    />
  )
}

const styles = StyleSheet.create({
  grid: { paddingVertical: 12 },
  help: { alignSelf: 'center', marginVertical: 12, paddingHorizontal: 24, width: 'auto' },
  helpTitle: { marginLeft: 8 },
})

export const ConnectAppListScreen = defineScreen(ScreenNames.MORE_CONNECT_APP_LIST, Screen)
