import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { isAndroid } from '@/config/platform'
import type { Challenge } from '@/engine/utils/records'
import { getEditionGradient, makeStyles, Text, useTheme } from '@/theme'

interface ChallengeFeaturedProps {
  challenge: Pick<Challenge, 'display'>
  /** The edition whose gradient stands in for a missing picture. */
  platform: string
  t: (key: string) => string
  /** Width of the gradient. A picture always has the full width. */
  width?: number
}

const Banner = ({ challenge, platform, t, width }: ChallengeFeaturedProps) => {
  const theme = useTheme()
  const styles = useStyles()
  const { title, highlightBackgroundImage: uri, highlightCta } = challenge.display ?? {}
  const texts = (
    <>
      <Text style={[styles.title, styles.line]}>{title && t(title)}</Text>
      <Text style={[styles.call, styles.line]}>{highlightCta}</Text>
    </>
  )
  return uri ? (
    <View style={styles.banner}>
      <Image source={{ uri }} style={[StyleSheet.absoluteFill, styles.picture]} />
      {texts}
    </View>
  ) : (
    <LinearGradient
      colors={getEditionGradient(theme, platform)}
      style={[styles.banner, width ? { width } : null]}
    >
      {texts}
    </LinearGradient>
  )
}

/** The banner that promotes one challenge. */
export const ChallengeFeatured = memo(Banner)

const useStyles = makeStyles(({ colors, fontBody1, fontBody2, fontBold }) => ({
  banner: {
    backgroundColor: colors.white,
    borderRadius: 8,
    justifyContent: 'center',
    minHeight: 110,
    paddingHorizontal: 23,
    ...(isAndroid && { elevation: 7, marginBottom: 5 }),
  },
  picture: { borderRadius: 8 },
  title: { ...fontBody1, ...fontBold },
  call: fontBody2,
  line: { color: colors.constWhite, lineHeight: 17, marginBottom: 5 },
}))
