import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAndroid } from '@/config/platform'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import { useTranslation } from '@/i18n'
import { Walking } from '@/icons'
import { connectStepTracker, hasAndroidStepTracker, type QelStore } from '@/state'
import { useTheme } from '@/theme'
import { removeConnection, useConnections } from '../apps/connections'
import { SwitchRow } from '../menu/MoreMenuRow'
import { IOSHealthTracker } from './screenEntries'

/** The phone's own step counting: a switch on Android, and the way to the health store on iOS. */
export const StepTracker = () => (isAndroid ? <AndroidStepTrackerSwitch /> : <IOSHealthTracker />)

const AndroidStepTrackerSwitch = () => {
  const t = useTranslation()
  const dispatch = useDispatch<QelStore['dispatch']>()
  const { isLoaded } = useConnections()
  const [isChanging, setIsChanging] = useState(false)
  // Two quick flips come before the switch is drawn again.
  const isUnderWay = useRef(false)

  const change = async (isOn: boolean) => {
    if (isUnderWay.current) return
    isUnderWay.current = true
    setIsChanging(true)
    await dispatch(isOn ? connectStepTracker() : removeConnection(UserAppsConstants.VANDREL))
    isUnderWay.current = false
    setIsChanging(false)
  }
  return (
    <SwitchRow
      disabled={!isLoaded || isChanging}
      isEnabled={useSelector(hasAndroidStepTracker)}
      leftIcon={<Walking color={useTheme().colors.lavender} height={23} width={23} />}
      onChange={change}
      subtitle={t('more.settings.googleFit.subtitle')}
      title={t('more.settings.googleFit.title')}
    />
  )
}
