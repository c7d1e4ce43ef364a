import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { textOn, useTheme } from '@/theme'

interface CardFrameProps {
  width?: number
  /** The URL of the picture along the card's top. */
  cover?: string
  coverHeight?: number
  children: ReactNode
}

/** The card is white in dark mode too, since the landing page has its own background. */
export const CardFrame = ({ children, cover, coverHeight = 212, width = 280 }: CardFrameProps) => {
  const { constGrey60, constWhite } = useTheme().colors
  return (
    <View style={[styles.card, { width, backgroundColor: constWhite, borderColor: constGrey60 }]}>
      {cover && <Image source={{ uri: cover }} style={[styles.cover, { height: coverHeight }]} />}
      {children}
    </View>
  )
}

/** Returns the landing page's text colour, adjusted to be readable on the card. */
export const useCardTextColor = () => {
  const { colors, onBoardingViewPager } = useTheme()
  return textOn(colors.constWhite, onBoardingViewPager.fontColor)
}

const styles = StyleSheet.create({
  card: {
    // A minimum, since a large system font needs more height.
    minHeight: 300,
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 4px 12px 0 rgba(0, 0, 0, 0.12)',
  },
  cover: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
})
