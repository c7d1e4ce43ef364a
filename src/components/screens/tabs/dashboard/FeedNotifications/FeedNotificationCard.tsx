import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageResizeMode } from 'react-native'
import { toImageSource, type Picture } from '@/shell/contexts'
import { BoldText, RegularText } from '@/shell/ui'
import { getThemeToken, textOn, toPoints, useTheme, useThemeContext } from '@/theme'

interface FeedNotificationCardProps {
  title?: string
  subTitle?: string
  /** Shown after the subtitle. */
  icon?: ReactNode
  /** The picture or animation above the title. */
  animation?: ReactNode
  circleBackground?: string
  /**
   * The corner radius. The text "0" gives square corners, while the number 0 gives the default, a
   * circle.
   */
  radiusBackground?: number | string
  wrapperSize?: number
  visualSize?: number
  visualPlacement?: number
}

export const FeedNotificationCard = ({
  animation,
  circleBackground: backgroundColor,
  icon,
  radiusBackground,
  subTitle,
  title,
  visualPlacement: offset,
  visualSize,
  wrapperSize = 200,
}: FeedNotificationCardProps) => {
  const theme = useTheme()
  const { isDark } = useThemeContext()
  const { content, title: heading } = theme.feed.noActivity
  const darkColor = getThemeToken<string | undefined>(heading, 'darkColor', undefined)
  const borderRadius = points(radiusBackground || 200)
  return (
    <View style={styles.card}>
      {animation ? (
        <View style={{ backgroundColor, borderRadius, height: wrapperSize, width: wrapperSize }}>
          <View
            style={[
              styles.visual,
              { borderRadius, height: visualSize, left: offset, top: offset, width: visualSize },
            ]}
          >
            {animation}
          </View>
        </View>
      ) : null}
      {title ? (
        <BoldText
          color={String((isDark && darkColor) || heading.color)}
          role="heading"
          size={points(heading.fontSize)}
          style={[
            styles.centred,
            { fontFamily: heading.fontFamily, marginTop: points(heading.marginTop) },
          ]}
        >
          {title}
        </BoldText>
      ) : null}
      {subTitle ? (
        <View style={[styles.line, { marginTop: points(content.marginTop) }]}>
          <RegularText
            color={textOn(theme.colors.white, content.color)}
            size={points(content.fontSize)}
            style={styles.centred}
          >
            {subTitle}
          </RegularText>
          {icon}
        </View>
      ) : null}
    </View>
  )
}

/** A picture that fills the area for `animation` in the card. */
export const NoticePicture = ({
  picture,
  resizeMode = 'contain',
}: {
  picture?: Picture
  resizeMode?: ImageResizeMode
}) =>
  picture ? (
    <Image resizeMode={resizeMode} source={toImageSource(picture)} style={styles.picture} />
  ) : null

const points = (size: unknown) => toPoints(size as number | string)[0]

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  visual: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    position: 'absolute',
  },
  picture: { height: '100%', width: '100%' },
  centred: { flexShrink: 1, textAlign: 'center' },
  line: { alignItems: 'center', flexDirection: 'row', gap: 5, maxWidth: '100%' },
})
