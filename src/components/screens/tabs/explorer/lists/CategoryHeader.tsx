import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import type { ArticleCollection } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LeftArrow } from '@/icons'
import { gradientOf, makeStyles, Text, textOn, useTheme } from '@/theme'
import { slant, useArticleStyles } from '../articleStyles'
import { BackChevron, BAR_HEIGHT } from './ListHeader'

interface CategoryHeaderProps {
  category: ArticleCollection
  scrollY: SharedValue<number>
  categoryHeight: number
  /** True once the header has shrunk to its bar. */
  hideHeader: boolean
  onHeight: (height: number) => void
}

/** How far the list scrolls until the header has shrunk to its bar. */
export const COLLAPSE = 150

/** The header on top of a topic's list. Touches outside its bar reach the list. */
export const CategoryHeader = ({
  category: { count, description, gradient, name },
  categoryHeight,
  hideHeader,
  onHeight,
  scrollY,
}: CategoryHeaderProps) => {
  const styles = useStyles()
  const { largeTitle } = useArticleStyles()
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  const grounds = gradientOf(gradient?.colors, colors.primary)

  const slide = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          scrollY.value,
          [0, categoryHeight],
          [0, 120 - categoryHeight],
          'clamp',
        ),
      },
    ],
  }))
  const fadeOut = useFade(scrollY, COLLAPSE, [1, 0])
  const fadeIn = useFade(scrollY, COLLAPSE, [0, 1])
  const countFade = useFade(scrollY, 50, [1, 0])
  return (
    <View style={styles.header}>
      <View
        aria-hidden={hideHeader}
        onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
        style={styles.block}
      >
        <Animated.View style={[StyleSheet.absoluteFill, slide, fadeOut]}>
          <LinearGradient {...slant} colors={grounds} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Animated.View style={[styles.texts, fadeOut]}>
          <Text role="heading" style={largeTitle}>
            {name}
          </Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </Animated.View>
        {count !== undefined && (
          <Animated.View style={countFade}>
            <Text style={[styles.count, { color: textOn(grounds[1], fontColor.secondary) }]}>
              {t('topicWithCount', { count })}
            </Text>
          </Animated.View>
        )}
      </View>
      <View style={styles.bar}>
        <Animated.View
          aria-hidden={!hideHeader}
          style={[styles.barGround, fadeIn]}
          testID="topic-bar"
        >
          <Text numberOfLines={1} role="heading" style={styles.barTitle}>
            {name}
          </Text>
        </Animated.View>
        <BackChevron>
          <Animated.View style={fadeOut}>
            <LeftArrow color={colors.constWhite} scale={1.65} />
          </Animated.View>
          <Animated.View style={[styles.darkChevron, fadeIn]}>
            <LeftArrow color={colors.black} scale={1.65} />
          </Animated.View>
        </BackChevron>
      </View>
    </View>
  )
}

const useFade = (scrollY: SharedValue<number>, distance: number, opacities: [number, number]) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [0, distance], opacities, 'clamp'),
  }))

const atTop = { left: 0, position: 'absolute', right: 0, top: 0 } as const

const useStyles = makeStyles(({ colors, fontBody1, fontBody2, fontBold }) => ({
  header: { ...atTop, overflow: 'hidden', pointerEvents: 'box-none', zIndex: 1 },
  block: { gap: 16, paddingBottom: 16, paddingTop: BAR_HEIGHT + 20, pointerEvents: 'none' },
  texts: { gap: 8, paddingHorizontal: 20 },
  description: { ...fontBold, color: colors.constWhite, fontSize: 16 },
  count: { ...fontBody2, textAlign: 'center' },
  bar: { ...atTop, height: BAR_HEIGHT },
  barGround: {
    ...atTop,
    backgroundColor: colors.white,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: 56,
  },
  barTitle: { ...fontBody1, color: colors.black, lineHeight: 18, textAlign: 'center' },
  darkChevron: { position: 'absolute' },
}))
