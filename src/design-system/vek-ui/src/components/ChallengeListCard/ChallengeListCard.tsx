import { LinearGradient } from 'expo-linear-gradient'
import {
  isValidElement,
  memo,
  useCallback,
  useEffect,
  useMemo,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react'
import {
  Image,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type TextStyle,
} from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { getThemeToken, LARGEST_SCALE, readableOn, Text, useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'
import { Info } from '../Info/Info'
import { Tag } from '../Tag/Tag'
import { getGradientStops, splitStops } from './gradientStops'

interface CardFact {
  title: string
  value: string
  valueColor?: string
}

interface ChallengeListCardProps {
  title: string
  subtitle?: string
  backgroundUri?: string
  logoUri?: string
  backgroundColor?: string
  /** The facts under the picture, or elements that render a `CardInfo` themselves. */
  infos: (CardFact | ReactElement)[]
  tag?: {
    text?: string
    bgColor?: string
    padding?: number | string
    borderRadius?: number | string
    lineHeight?: number | string
    blurValue?: number
  }
  /** Allows the title a third line and keeps the subtitle below it. */
  multilineTitle?: boolean
  /** Uses smaller sizes. */
  isMobile?: boolean
  /** Skips the animations. */
  isSpringImmediate?: boolean
  onPress?: (href?: string) => void
  href?: string
}

/** The large card of a challenge: a picture with title, logo and tag, and two facts below. */
export const ChallengeListCard = memo(
  ({
    title,
    subtitle = '',
    backgroundUri = '',
    logoUri = '',
    backgroundColor = '#000000',
    infos,
    tag = {},
    multilineTitle = false,
    isMobile = true,
    isSpringImmediate = false,
    onPress,
    href,
  }: ChallengeListCardProps) => {
    const theme = useTheme()
    const { bold, light } = theme.fonts.primary
    const [isPictureShown, setIsPictureShown] = useState(!backgroundUri)
    // In a browser, `Image` loads its picture again whenever `onLoadEnd` changes.
    const showPicture = useCallback(() => setIsPictureShown(true), [])
    const [isHovered, setIsHovered] = useState(false)
    const [isTitleWrapped, setIsTitleWrapped] = useState(false)
    const fadeIn = useSpringOpacity(isPictureShown, isSpringImmediate)
    const raise = useSpringOpacity(isHovered, isSpringImmediate)
    const gradient = useMemo(() => splitStops(getGradientStops(backgroundColor)), [backgroundColor])
    const lineHeight = isMobile ? 22 : 30
    const shownLineHeight = lineHeight * Math.min(useWindowDimensions().fontScale, LARGEST_SCALE)
    const boxShadow = getThemeToken(
      theme,
      'challenges.card.hoverStyles.shaddowStyle.boxShadow',
      '0 15px 20px 0 rgba(0, 0, 0, .2)',
    )
    const weightOr = (usual: TextStyle['fontWeight']) =>
      getThemeToken(theme, 'cardChallengeList.titleFontWeight', usual)

    return (
      <PressableArea href={href} onPress={onPress} onHover={setIsHovered}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.shadow, { boxShadow }, raise]} />
        <View style={[styles.card, { backgroundColor }]}>
          <View style={[styles.top, { backgroundColor: theme.colors.grey20 }]}>
            <Animated.View style={[StyleSheet.absoluteFill, fadeIn]}>
              {backgroundUri ? (
                <Image
                  source={{ uri: backgroundUri }}
                  resizeMode="cover"
                  onLoadEnd={showPicture}
                  style={StyleSheet.absoluteFill}
                />
              ) : null}
              <View style={[styles.overlay, !backgroundUri && { backgroundColor }]}>
                {tag.text ? (
                  <View style={styles.tag}>
                    <Tag
                      {...tag}
                      text={tag.text}
                      color={tag.bgColor && readableOn(tag.bgColor)}
                      fontFamily={light}
                      fontSize={10}
                      fontWeight="bold"
                      textTransform="uppercase"
                      letterSpacing={1}
                    />
                  </View>
                ) : null}
                <LinearGradient {...gradient} style={styles.titleRow}>
                  {logoUri ? (
                    <View style={isMobile ? styles.smallLogo : styles.logo}>
                      <Badge uri={logoUri} />
                    </View>
                  ) : null}
                  <View style={styles.texts}>
                    <Text
                      numberOfLines={multilineTitle ? 3 : 2}
                      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) =>
                        setIsTitleWrapped(
                          !multilineTitle && Math.round(layout.height / shownLineHeight) > 1,
                        )
                      }
                      style={{
                        color: '#ffffff',
                        fontFamily: bold,
                        fontWeight: weightOr('700'),
                        fontSize: isMobile ? 14 : 20,
                        lineHeight,
                      }}
                    >
                      {title}
                    </Text>
                    {subtitle && !isTitleWrapped ? (
                      <Text
                        numberOfLines={1}
                        style={{
                          color: '#ffffff',
                          fontFamily: light,
                          fontWeight: weightOr('500'),
                          fontSize: isMobile ? 12 : 16,
                          lineHeight,
                        }}
                      >
                        {subtitle}
                      </Text>
                    ) : null}
                  </View>
                </LinearGradient>
              </View>
            </Animated.View>
          </View>
          <View style={[styles.bottom, { backgroundColor }]}>
            <View style={styles.infos}>
              {infos.map((info, index) => (
                <View key={index} style={index % 2 ? styles.rightInfo : styles.leftInfo}>
                  {isValidElement(info) ? info : <CardInfo {...info} isFirst={index === 0} />}
                </View>
              ))}
            </View>
          </View>
        </View>
      </PressableArea>
    )
  },
)
ChallengeListCard.displayName = 'ChallengeListCard'

/**
 * One fact of the card. A countdown renders its own `CardInfo`, so that the rest of the card does
 * not render every second.
 */
export const CardInfo = ({ isFirst, valueColor, ...fact }: CardFact & { isFirst?: boolean }) => {
  const { colors } = useTheme()
  return (
    <Info
      {...fact}
      titleColor="#ffffff"
      // The default colour of `Info` is made for light pages.
      valueColor={valueColor ?? colors.primary}
      valueNumberOfLines={1}
      alignItems={isFirst ? 'flex-start' : 'flex-end'}
    />
  )
}

/** A logo that fills its frame. */
export const Badge = ({ uri }: { uri: string }) => (
  <Image source={{ uri }} resizeMode="contain" style={{ width: '100%', height: '100%' }} />
)

interface PressableAreaProps extends Pick<ChallengeListCardProps, 'href' | 'onPress'> {
  onHover: (isHovered: boolean) => void
  children: ReactNode
}

const PressableArea = ({ href, onPress, onHover, children }: PressableAreaProps) => {
  if (!onPress && !href) return <View style={styles.area}>{children}</View>
  const press = (event?: GestureResponderEvent) => {
    event?.stopPropagation()
    event?.preventDefault()
    onPress?.(href)
  }
  return (
    <Pressable
      // Turns the `Pressable` into a link in a browser.
      {...{ href }}
      role={href ? 'link' : 'button'}
      onPress={onPress && press}
      onHoverIn={() => onHover(true)}
      onHoverOut={() => onHover(false)}
      style={styles.area}
    >
      {children}
    </Pressable>
  )
}

const useSpringOpacity = (isVisible: boolean, isImmediate: boolean) => {
  const opacity = useSharedValue(Number(isVisible))
  useEffect(() => {
    const target = Number(isVisible)
    opacity.value = isImmediate ? target : withSpring(target, springConfig())
  }, [isVisible, isImmediate, opacity])
  return useAnimatedStyle(() => ({ opacity: opacity.value }))
}

const RADIUS = 20

const styles = StyleSheet.create({
  area: { width: '100%', height: '100%' },
  shadow: { borderRadius: RADIUS },
  card: { width: '100%', height: '100%', borderRadius: RADIUS },
  top: {
    flexGrow: 1,
    width: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  tag: { position: 'absolute', top: '3%', right: '4%' },
  titleRow: {
    flexDirection: 'row',
    width: '100%',
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 10,
  },
  smallLogo: { width: 56, height: 56, overflow: 'hidden' },
  logo: { width: 64, height: 64, overflow: 'hidden' },
  texts: { marginLeft: 20, flexShrink: 1, justifyContent: 'center' },
  bottom: {
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  // Has no padding: phones take `minWidth` and `maxWidth` in per cent of the parent's outer width.
  infos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  // Each fact gets half of the width, unless a countdown needs more on a narrow phone.
  leftInfo: { flexBasis: '30%', flexGrow: 1, paddingRight: 8 },
  rightInfo: { maxWidth: '70%', minWidth: '50%' },
})
