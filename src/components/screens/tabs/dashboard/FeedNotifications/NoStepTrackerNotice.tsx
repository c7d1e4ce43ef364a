import { useState } from 'react'
import { Image } from 'react-native'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { withAppContext } from '@/shell/contexts'
import { useOpenScreen } from '@/shell/navigation'
import {
  compose,
  connectStepTracker,
  initHealthKit,
  useQelDispatch,
  withI18n,
  type InputsOf,
} from '@/state'
import { withTheme } from '@/theme'
import { withDashboardContext } from '../contextWrappers'
import { FeedNotificationCard, NoticePicture } from './FeedNotificationCard'

const wrap = compose(withAppContext, withDashboardContext, withI18n, withTheme)

const Notice = ({
  hasHealthStepCount,
  hasHealthWorkouts,
  noAndroidStepTrackerKeys,
  t,
  theme,
}: InputsOf<typeof wrap>) => {
  const dispatch = useQelDispatch()
  const openScreen = useOpenScreen()
  const [isConnecting, setIsConnecting] = useState(false)

  const connect = async () => {
    setIsConnecting(true)
    if (isIOS) {
      await initHealthKit(hasHealthStepCount, hasHealthWorkouts)
      openScreen(ScreenNames.MORE_IOS_HEALTH)
    } else {
      await dispatch(connectStepTracker())
    }
    setIsConnecting(false)
  }
  const texts = `feed.notifications.nosteptracker.${isIOS ? 'ios' : 'android'}`
  return (
    <>
      <FeedNotificationCard
        animation={
          isIOS ? (
            <Image source={require('./assets/health.png')} style={{ height: 120, width: 120 }} />
          ) : (
            <NoticePicture picture={noAndroidStepTrackerKeys?.image} resizeMode="cover" />
          )
        }
        circleBackground={theme.colors.grey20}
        title={t(`${texts}.title`)}
        visualPlacement={isIOS ? 5 : 0}
        visualSize={isIOS ? 190 : 200}
      />
      <VekButton
        loading={isConnecting}
        onPress={connect}
        title={t(`${texts}.button`).toUpperCase()}
        type="round"
      />
    </>
  )
}

/** Offers to count the phone's own steps. */
export const NoStepTrackerNotice = wrap(Notice)
