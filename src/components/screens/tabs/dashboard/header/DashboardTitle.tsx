import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSelector } from 'react-redux'
import { useTranslation } from '@/i18n'
import { BoldText, useTransition } from '@/shell/ui'
import { processedActivitiesCount } from '@/state'
import { NewActivitiesButton } from './NewActivitiesButton'

/**
 * The tab's title. A button replaces it while the phone has sent activities that the feed does not
 * contain yet.
 */
export const DashboardTitle = ({ onRefresh }: { onRefresh: () => void }) => {
  const t = useTranslation()
  const count = useSelector(processedActivitiesCount)
  // The current count and, before it, the one that is sliding out.
  const [counts, setCounts] = useState([count])
  if (counts.at(-1) !== count) setCounts([...counts.slice(-1), count])
  const contentOf = (each: number) =>
    each ? (
      <NewActivitiesButton onRefresh={onRefresh} />
    ) : (
      <BoldText numberOfLines={1} role="heading" size={20}>
        {t('dashboard.title')}
      </BoldText>
    )
  // Nothing moves before the first change, so the start does not have to run the animation library
  // for the title.
  if (counts.length === 1)
    return <View style={[styles.box, styles.centred]}>{contentOf(count)}</View>
  return (
    <View style={styles.box}>
      {counts.map(each => (
        <Swapped isShown={each === count} key={each}>
          {contentOf(each)}
        </Swapped>
      ))}
    </View>
  )
}

const Swapped = ({ children, isShown }: { children: ReactNode; isShown: boolean }) => {
  const { isDrawn, position } = useTransition(isShown, { wasShown: !isShown })
  const motion = useAnimatedStyle(() => ({
    opacity: position.value,
    transform: [{ translateY: (position.value - 1) * 40 }],
  }))
  if (!isDrawn) return null
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[StyleSheet.absoluteFill, styles.centred, !isShown && styles.leaving, motion]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // The margins leave room for a browser's refresh button.
  box: { flex: 1, height: 44, marginHorizontal: 34 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  leaving: { pointerEvents: 'none' },
})
