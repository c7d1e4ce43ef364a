import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { HtmlPage } from '@/device/HtmlPage'
import type { HtmlPageProps } from '@/device/htmlPageTypes'
import { getLightTheme, withTheme, type Theme } from '@/theme'
import { springConfig } from '@/utils/springConfig'
import { ArticlesPlaceholder } from './ArticlesPlaceholder'
import { buildPage } from './buildPage'
import { defaultStyle } from './defaultStyle'
import { pageScript } from './pageScript'
import { useWebFont } from './useWebFont'

interface HtmlWebViewProps extends Pick<
  HtmlPageProps,
  'originWhitelist' | 'onLoadEnd' | 'onShouldStartLoadWithRequest' | 'title'
> {
  content?: string
  /** `<style>` elements before the content. Their colours are replaced as in `defaultStyle`. */
  htmlStyle?: string
  placeHolderStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  styleWebView?: StyleProp<ViewStyle>
  theme: Theme
}

const WebView = ({
  content = '',
  htmlStyle = defaultStyle,
  onLoadEnd,
  placeHolderStyle,
  style,
  styleWebView,
  theme,
  ...rest
}: HtmlWebViewProps) => {
  const [height, setHeight] = useState(0)
  const { isShown, showSoon } = useDelayedShow()
  const font = useWebFont(theme)
  const html = useMemo(
    () =>
      font &&
      // Organisers can enter any type, such as a number.
      buildPage({ content: String(content), font, htmlStyle, lightTheme: getLightTheme(), theme }),
    [content, font, htmlStyle, theme],
  )
  const takeHeight = useCallback((text: string) => {
    const reported = Number(text)
    if (Number.isFinite(reported) && reported > 0) setHeight(reported)
  }, [])

  const shown = useSharedValue(0)
  useEffect(() => {
    if (isShown) shown.value = withSpring(1, springConfig())
  }, [isShown, shown])
  const movement = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateX: (shown.value - 1) * 10 }],
  }))
  return (
    <View>
      {!isShown && (
        <View style={placeHolderStyle}>
          <ArticlesPlaceholder />
        </View>
      )}
      <Animated.View style={movement}>
        {html !== undefined && (
          <HtmlPage
            {...rest}
            html={html}
            onLoadEnd={event => {
              onLoadEnd?.(event)
              showSoon()
            }}
            onMessage={takeHeight}
            script={pageScript}
            sendsLinksAway={isShown}
            style={[style, styleWebView, styles.page, { height }]}
          />
        )}
      </Animated.View>
    </View>
  )
}

/**
 * Renders HTML from the servers, as tall as its content, in the font and colours of the edition.
 */
export const HtmlWebView = withTheme(WebView)

/** Shows the page 1.5 seconds after it has loaded, when its layout has settled. */
const useDelayedShow = () => {
  const [isShown, setIsShown] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const showSoon = () => {
    timer.current ??= setTimeout(() => setIsShown(true), 1500)
  }
  return { isShown, showSoon }
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } })
