import { useEffect, useRef, useState } from 'react'
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { ScreenNames } from '@/config/routes'
import { PagerDots, usePager, VekButton } from '@/design-system/vek-ui'
import { i18n, useTranslation } from '@/i18n'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { isShareCard, ShareCard } from './shareCards'
import { ShareImageModal, type ShareCarouselItem } from './ShareImageModal'
import { ShareTargets, type ShareTargetKey } from './shareTargets'

const NO_PROPERTIES = {}

const Screen = ({ route }: ScreenProps<typeof ScreenNames.SHARE_CAROUSEL>) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const { height, width } = useWindowDimensions()
  const {
    carouselItems = [],
    mixpanelProperties = NO_PROPERTIES,
    screenTitle = '',
    shareButtonsConfig = [],
    shareLink = '',
  } = readParams(route, {
    carouselItems: 'list',
    mixpanelProperties: 'record',
    screenTitle: 'text',
    shareButtonsConfig: 'list',
    shareLink: 'text',
  })
  const cards = carouselItems.filter(isShareCard)
  const targets = shareButtonsConfig.flatMap(key =>
    Object.hasOwn(ShareTargets, key) ? ShareTargets[key as ShareTargetKey] : [],
  )

  const [activeIndicator, setActiveIndicator] = useState(0)
  const [isVisible, setIsVisible] = useState(false)
  const [shareCarouselItem, setShareCarouselItem] = useState<ShareCarouselItem>()
  const activeCard = cards[activeIndicator]

  useEffect(() => {
    MixpanelService.track(mixpanelEvents.SHARING_PAGE_VIEWED, mixpanelProperties)
  }, [mixpanelProperties])

  const { pager, showPage } = usePager(activeIndicator, width)
  // The page that was tracked last, since a browser never reports the end of a swipe.
  const trackedPage = useRef(0)
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    // When the window changes its width, the pager follows before its pages, and Android may scroll
    // it in between.
    if (Math.round(contentSize.width / layoutMeasurement.width) !== cards.length) return
    const page = Math.round(contentOffset.x / width)
    const card = cards[page]
    if (!card || page === trackedPage.current) return
    trackedPage.current = page
    setActiveIndicator(page)
    MixpanelService.track(mixpanelEvents.IMAGE_SLIDER, {
      number: page + 1,
      ...mixpanelProperties,
      page: card.componentIdentifier,
    })
  }

  const openSheet = () => {
    if (!activeCard || isVisible) return
    const name = activeCard.componentIdentifier
    MixpanelService.track(mixpanelEvents.SHARING_SELECTED, {
      [mixpanelParams.IMAGE_SHARED]: name,
      ...mixpanelProperties,
    })
    setShareCarouselItem({ name, previewComponent: <ShareCard key={name} item={activeCard} /> })
    setIsVisible(true)
  }

  return (
    <ScreenContainer>
      {/* A link can contain any text as `screenTitle`. */}
      <ScreenHeader title={i18n.exists(screenTitle) ? t(screenTitle) : ''} withBack />
      <View style={styles.carousel}>
        <ScrollView
          {...pager}
          horizontal
          onScroll={followScroll}
          pagingEnabled
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          style={[styles.pager, { maxHeight: height / 2 }]}
          testID="share-pager"
        >
          {cards.map((item, index) => (
            <View key={index} style={[styles.page, { width }]}>
              <View style={{ height: height / 2, width: 0.64 * width }}>
                <ShareCard item={item} />
              </View>
            </View>
          ))}
        </ScrollView>
        {cards.length > 1 && (
          <PagerDots
            activeColor={colors.primary}
            activeIndicator={activeIndicator}
            bulletSize={8}
            inactiveColor={colors.disabledTab}
            length={cards.length}
            onSelect={showPage}
          />
        )}
      </View>
      <VekButton
        buttonStyle={styles.button}
        disabled={!activeCard}
        onPress={openSheet}
        title={t('ds-share.carousel.shareThisImage')}
        type="round"
      />
      <ShareImageModal
        isVisible={isVisible}
        mixpanelProperties={mixpanelProperties}
        onClose={() => setIsVisible(false)}
        shareButtonsConfig={targets}
        shareCarouselItem={shareCarouselItem}
        shareLink={shareLink}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', flex: 3, justifyContent: 'center', width: '100%' },
  pager: { flex: 1, marginBottom: 22, width: '100%' },
  page: { alignItems: 'center', justifyContent: 'center' },
  button: { alignSelf: 'center', marginBottom: 24, width: '80%' },
})

export const ShareCarouselScreen = defineScreen(ScreenNames.SHARE_CAROUSEL, Screen)
