import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { withAppContext } from '@/shell/contexts'
import { useTransition } from '@/shell/ui'
import { compose, injectFeed, injectUserApps, type InputsOf } from '@/state'
import { NoActivityNotice } from './NoActivityNotice'
import { NoConnectedAppsNotice } from './NoConnectedAppsNotice'
import { NoStepTrackerNotice } from './NoStepTrackerNotice'

/** Explains to members without any activity why their feed is empty. */
export const FeedNotifications = () => {
  const { position } = useTransition(true)
  const entrance = useAnimatedStyle(() => ({
    opacity: position.value,
    transform: [{ translateY: (position.value - 1) * 50 }],
  }))
  return (
    <Animated.View style={[styles.block, entrance]}>
      <FeedNotificationChooser />
    </Animated.View>
  )
}

const wrap = compose(injectUserApps, injectFeed, withAppContext)

const FeedNotificationChooser = wrap(({ isMarvo, ...facts }: InputsOf<typeof wrap>) => {
  if (!isMarvo && facts.hasNoApps) return <NoConnectedAppsNotice />
  if (isMarvo && facts.hasNoStepTracker && facts.hasNoWalkingActivity)
    return <NoStepTrackerNotice />
  return facts.hasNoActivity ? <NoActivityNotice /> : null
})

const styles = StyleSheet.create({ block: { gap: 20, padding: 20 } })
