import { useEffect, useRef, type ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View, type ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { deviceSystem } from '@/config/platform'
import { capturePicture, sharePicture } from '@/device/pictureSharing'
import { useTranslation } from '@/i18n'
import { MODAL_POSITIONS, SlidingWindow } from '@/shell/kit/AppModal/SlidingWindow'
import { makeStyles } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { AwaitPicture } from './cardParts'
import { ShareItemRow } from './ShareItemRow'
import type { ShareTarget } from './shareTargets'
import { usePreviewBox } from './usePreviewBox'

export interface ShareCarouselItem {
  previewComponent?: ReactNode
  /** The card's name in analytics. */
  name?: string
}

interface ShareImageModalProps {
  isVisible: boolean
  onClose: () => void
  shareButtonsConfig: readonly ShareTarget[]
  shareCarouselItem?: ShareCarouselItem
  shareLink: string
  mixpanelProperties: Record<string, unknown>
}

/**
 * Shows a card above the list of share targets. The chosen target receives a picture of the card in
 * its own format.
 */
export const ShareImageModal = ({
  isVisible,
  mixpanelProperties,
  onClose,
  shareButtonsConfig,
  shareCarouselItem = {},
  shareLink,
}: ShareImageModalProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const { awaitPicture, onLayout, style, takeShape } = usePreviewBox()
  const preview = useRef<View>(null)

  // Identifies the running share. Closing the modal cancels that share.
  const running = useRef<object>(undefined)
  useEffect(
    () => () => {
      running.current = undefined
    },
    [isVisible],
  )

  const share = async ({ base64Image, height, name, shareOptions, width }: ShareTarget) => {
    if (running.current || !isVisible) return
    const own = (running.current = {})
    try {
      await takeShape(shareOptions().imageFormat)
      if (running.current !== own || !preview.current) return
      const asBase64 = Boolean(base64Image?.includes(deviceSystem))
      const captured = await capturePicture(preview.current, { asBase64, height, width })
      if (running.current !== own || !captured) return
      MixpanelService.track(mixpanelEvents.SHARING_SENT, {
        [mixpanelParams.IMAGE_SHARED]: shareCarouselItem.name,
        [mixpanelParams.SERVICE]: name,
        ...mixpanelProperties,
      })
      const image = asBase64 ? `data:image/png;base64,${captured}` : captured
      await sharePicture(shareOptions(image, shareLink))
    } catch (error) {
      console.error('Error capturing and sharing', error)
    } finally {
      if (running.current === own) running.current = undefined
    }
  }

  return (
    <SlidingWindow
      avoidKeyboard={false}
      closable
      fillsWindow
      isVisible={isVisible}
      label={t('ds-share.carousel.shareThisImage')}
      onClose={onClose}
      position={MODAL_POSITIONS.BOTTOM}
    >
      <Stage>
        {/* This area covers the modal's backdrop, so it closes the modal in its place. */}
        <Pressable
          aria-label={t('global.button.close')}
          onPress={onClose}
          role="button"
          style={StyleSheet.absoluteFill}
        />
        <Animated.View style={style}>
          <View
            ref={preview}
            collapsable={false}
            onLayout={onLayout}
            style={styles.preview}
            testID="share-preview"
          >
            <AwaitPicture.Provider value={awaitPicture}>
              {shareCarouselItem.previewComponent}
            </AwaitPicture.Provider>
          </View>
        </Animated.View>
      </Stage>
      <View style={styles.panel}>
        <Targets>
          {shareButtonsConfig.map(target => (
            <ShareItemRow
              key={target.title}
              iconName={target.icon.name}
              iconParams={target.icon.params}
              onPressShare={() => share(target)}
              title={t(target.title)}
            />
          ))}
        </Targets>
      </View>
    </SlidingWindow>
  )
}

// These two are components, since only the content of a modal knows the insets of its window.

const Stage = (props: ViewProps) => {
  const paddingTop = Math.max(20, useSafeAreaInsets().top)
  return <View {...props} style={[useStyles().stage, { paddingTop }]} />
}

const Targets = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={{ paddingBottom: useSafeAreaInsets().bottom }}>
    {children}
  </ScrollView>
)

const useStyles = makeStyles(({ colors }) => ({
  stage: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  preview: { flex: 1 },
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    maxHeight: '40%',
    overflow: 'hidden',
  },
}))
