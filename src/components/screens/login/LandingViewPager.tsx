import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { PagerDots, usePager } from '@/design-system/vek-ui'
import { LandingSlide } from './LandingSlide'
import type { LandingSlideRecord } from './landingSlides'

interface LandingViewPagerProps {
  loginViewPager: LandingSlideRecord[]
  activePageIndex: number
  activeColor: string
  inactiveColor: string
  onPageSelected: (index: number) => void
}

/** The slides side by side, with dots that show which one is active. */
export const LandingViewPager = ({
  activeColor,
  activePageIndex,
  inactiveColor,
  loginViewPager: slides,
  onPageSelected,
}: LandingViewPagerProps) => {
  const { width } = useWindowDimensions()
  const { pager, showPage } = usePager(activePageIndex, width)
  // Called for each scroll event, since a browser has none for the end of a swipe.
  const selectPageAt = (offset: number) => {
    const page = Math.min(Math.max(Math.round(offset / width), 0), slides.length - 1)
    if (page !== activePageIndex) onPageSelected(page)
  }
  return (
    <View style={styles.area}>
      <ScrollView
        {...pager}
        horizontal
        pagingEnabled
        contentContainerStyle={styles.pages}
        onScroll={({ nativeEvent }) => selectPageAt(nativeEvent.contentOffset.x)}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {slides.map((slide, index) => (
          <View key={index} style={{ width, height: '100%' }}>
            <LandingSlide
              cardComponentName={slide.cardComponent}
              cardParams={slide.cardParams}
              cover={slide.image}
              title={slide.title}
              titleStyle={slide.titleStyle}
            />
          </View>
        ))}
      </ScrollView>
      {slides.length > 1 && (
        <View style={styles.dots}>
          <PagerDots
            activeColor={activeColor}
            activeIndicator={activePageIndex}
            bulletSize={8}
            inactiveColor={inactiveColor}
            length={slides.length}
            onSelect={showPage}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // A low window cuts off the slides, not the buttons below them.
  area: { height: '75%', flexShrink: 1, overflow: 'hidden' },
  pages: { height: '100%' },
  dots: { paddingTop: 6 },
})
