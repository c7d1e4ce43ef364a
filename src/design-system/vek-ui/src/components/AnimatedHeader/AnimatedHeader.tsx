import type { ReactNode } from 'react'
import {
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from '@/i18n'
import { LeftArrow, Settings } from '@/icons'
import { Text, withStyles, withTheme, type Theme } from '@/theme'
import {
  ShareArea,
  ShareDrawing,
  type ShareOptions,
  type ShareTracking,
} from '../SocialShare/SocialShare'

interface AnimatedHeaderProps extends ShareTracking {
  title?: string
  back?: () => void
  share?: ShareOptions
  settings?: () => void
  /** Edition id. One edition has no share button here. */
  platform?: string
  /** Scroll offset in points at which the header is opaque. */
  position?: number
  /** Makes the arrow dark on the picture too. */
  black?: boolean
  /** Puts a dark disc behind the arrow, for pictures that can be as white as the arrow. */
  withDisc?: boolean
  /** Called whenever the page scrolls. */
  onReading?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
  children?: ReactNode
  theme: Theme
  styles: ReturnType<typeof getStyles>
}

const Header = ({
  title,
  back,
  share,
  settings,
  platform,
  position = 80,
  black,
  withDisc,
  onReading,
  mixpanelService,
  mixpanelEvents,
  children,
  theme: { colors },
  styles,
}: AnimatedHeaderProps) => {
  const t = useTranslation()
  const { bottom, top } = useSafeAreaInsets()
  const offset = useSharedValue(0)
  const scrolled = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max(offset.value / position, 0), 1),
  }))
  const atTop = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(Math.max(offset.value / position, 0), 1),
  }))
  // One button with two looks: a light one for the picture, a dark one for the white strip.
  const look = (onPicture: ReactNode, onStrip: ReactNode) => (
    <View>
      <Animated.View style={atTop}>{onPicture}</Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, scrolled]}>{onStrip}</Animated.View>
    </View>
  )
  return (
    // The picture begins below the status bar, since the time could be unreadable on it.
    <View style={[styles.page, { paddingBottom: bottom, paddingTop: top }]}>
      <View style={styles.header}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.ground, scrolled]} />
        <SafeAreaView edges={['top']} style={styles.safearea}>
          {back && (
            <Pressable
              role="button"
              accessibilityLabel={t('global.button.back')}
              onPress={back}
              style={[styles.button, styles.left]}
            >
              {look(
                <>
                  {withDisc && <View style={styles.disc} />}
                  <LeftArrow scale={1.65} {...(black && { color: colors.black })} />
                </>,
                <LeftArrow scale={1.65} color={colors.black} />,
              )}
            </Pressable>
          )}
          {title ? (
            <Animated.View style={[styles.title, scrolled]}>
              <Text numberOfLines={1} style={styles.titleText}>
                {title}
              </Text>
            </Animated.View>
          ) : null}
          {share && platform !== 'marvo' && (
            <ShareArea
              shareOptions={share}
              mixpanelService={mixpanelService}
              mixpanelEvents={mixpanelEvents}
              style={[styles.button, styles.right]}
            >
              {look(
                <ShareDrawing circleColor={colors.primary} />,
                <ShareDrawing circleColor={colors.black} />,
              )}
            </ShareArea>
          )}
          {settings && (
            <Pressable
              role="button"
              accessibilityLabel={t('more.settings.title')}
              onPress={settings}
              style={[styles.button, styles.right]}
            >
              {look(<Settings scale={1.13} />, <Settings scale={1.13} color={colors.black} />)}
            </Pressable>
          )}
        </SafeAreaView>
      </View>
      <ScrollView
        style={styles.scrollView}
        scrollEventThrottle={16}
        onScroll={event => {
          offset.value = event.nativeEvent.contentOffset.y
          onReading?.(event)
        }}
      >
        {children}
      </ScrollView>
    </View>
  )
}

/** Padding that enlarges a button's touch area. */
const REACH = 12

const getStyles = ({ colors, fontBody1, fontColor }: Theme) =>
  ({
    page: { backgroundColor: colors.white, flex: 1 },
    header: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 5,
      paddingTop: 30,
      paddingHorizontal: 30,
    },
    ground: { backgroundColor: colors.white },
    safearea: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
    },
    button: { position: 'absolute', bottom: 10 - REACH, paddingVertical: REACH },
    left: { left: -23, width: 50 },
    disc: {
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
      borderRadius: 14,
      height: 28,
      left: -5,
      position: 'absolute',
      top: -5,
      width: 28,
    },
    right: { right: -12 - REACH, paddingHorizontal: REACH },
    title: { width: '80%', paddingBottom: 7 },
    titleText: { ...fontBody1, color: fontColor.primary, textAlign: 'center' },
    scrollView: { backgroundColor: colors.white, width: '100%' },
  }) as const

/** A page under a header that turns from transparent to white while scrolling. */
export const AnimatedHeader = withStyles(getStyles)(withTheme(Header))
