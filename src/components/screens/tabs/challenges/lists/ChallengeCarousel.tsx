import { useIsFocused } from '@react-navigation/native'
import { useRef, useState, type ReactElement } from 'react'
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { PagerDots, usePager } from '@/design-system/vek-ui'
import { useInterval } from '@/shell/ui'
import { useTheme } from '@/theme'

export const CAROUSEL_HEIGHT = 460

interface ChallengeCarouselProps {
  /** The slides. Each needs a `key`. */
  items?: ReactElement[]
  itemHeight?: number
  withAutoSlide?: boolean
}

/** Shows one slide at a time, and moves on by itself when nobody has scrolled for four seconds. */
export const ChallengeCarousel = ({
  items = [],
  itemHeight = CAROUSEL_HEIGHT,
  withAutoSlide = true,
}: ChallengeCarouselProps) => {
  const { colors } = useTheme()
  const secondsAtRest = useRef(0)
  const [width, setWidth] = useState(0)
  const [page, setPage] = useState(0)
  const { pager, showPage } = usePager(page, width)

  const isInView = useIsFocused()
  useInterval(
    () => {
      secondsAtRest.current += 1
      if (secondsAtRest.current < SECONDS_PER_SLIDE) return
      secondsAtRest.current = 0
      const next = page + 1 < items.length ? page + 1 : 0
      showPage(next, true)
      setPage(next)
    },
    withAutoSlide && isInView && width ? 1000 : null,
  )

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    secondsAtRest.current = 0
    if (!width) return
    // Rounds to the nearest page, since the last scroll event may come shortly before the end of
    // the move.
    const nearest = Math.round(nativeEvent.contentOffset.x / width)
    setPage(Math.max(0, Math.min(nearest, items.length - 1)))
  }

  return (
    <View
      // A covered screen has a width of 0 in a browser, which is ignored.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
      style={{ height: itemHeight, opacity: width ? 1 : 0 }}
      testID="carousel"
    >
      <ScrollView
        {...pager}
        decelerationRate="fast"
        horizontal
        onMomentumScrollEnd={followScroll}
        onScroll={followScroll}
        pagingEnabled
        scrollEventThrottle={200}
        showsHorizontalScrollIndicator={false}
      >
        {items.map(item => (
          <View key={item.key} style={{ height: itemHeight, overflow: 'hidden', width }}>
            {item}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        <PagerDots
          activeColor={colors.primary}
          activeIndicator={page}
          bulletSize={5}
          inactiveColor={colors.halfWhite}
          length={items.length}
          onSelect={showPage}
        />
      </View>
    </View>
  )
}

const SECONDS_PER_SLIDE = 4

const styles = StyleSheet.create({
  dots: { bottom: 0, left: 10, maxWidth: '95%', position: 'absolute' },
})
