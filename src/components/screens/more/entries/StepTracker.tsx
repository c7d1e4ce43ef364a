import { useSelector } from 'react-redux'
import { getBuildValue } from '@/config/build'
import { isAndroid } from '@/config/platform'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import { useTranslation } from '@/i18n'
import { Walking } from '@/icons'
import { connectStepTracker, hasAndroidStepTracker, useQelDispatch } from '@/state'
import { useTheme } from '@/theme'
import { useOneAtATime } from '@/utils/hooks'
import { removeConnection, useConnections } from '../apps/connections'
import { SwitchRow } from '../menu/MoreMenuRow'
import { IOSHealthTracker } from './screenEntries'

/**
 * Without this value, the build declares no health permission, and Android refuses access to the
 * steps without asking the member.
 */
const canReadSteps = getBuildValue('HAS_STEP_TRACKER_BACKGROUND_SERVICE') === 'true'

/** The phone's own step counter: a switch on Android, and a row that opens the health settings on iOS. */
export const StepTracker = () => {
  if (!isAndroid) return <IOSHealthTracker />
  return canReadSteps ? <AndroidStepTrackerSwitch /> : null
}

const AndroidStepTrackerSwitch = () => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const { isLoaded } = useConnections()
  const { isBusy, run } = useOneAtATime()
  const change = (isOn: boolean) =>
    run(async () =>
      dispatch(isOn ? connectStepTracker() : removeConnection(UserAppsConstants.VANDREL)),
    )

  return (
    <SwitchRow
      disabled={!isLoaded || isBusy}
      isEnabled={useSelector(hasAndroidStepTracker)}
      leftIcon={<Walking color={useTheme().colors.lavender} height={23} width={23} />}
      onChange={change}
      subtitle={t('more.settings.googleFit.subtitle')}
      title={t('more.settings.googleFit.title')}
    />
  )
}
