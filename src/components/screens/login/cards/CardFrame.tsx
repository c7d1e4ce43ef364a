import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { textOn, useTheme } from '@/theme'

interface CardFrameProps {
  width?: number
  /** Address of the picture along its top. */
  cover?: string
  coverHeight?: number
  children: ReactNode
}

/** A white card, in dark mode too: it lies on the landing's own ground. */
export const CardFrame = ({ children, cover, coverHeight = 212, width = 280 }: CardFrameProps) => {
  const { constGrey60, constWhite } = useTheme().colors
  return (
    <View style={[styles.card, { width, backgroundColor: constWhite, borderColor: constGrey60 }]}>
      {cover && <Image source={{ uri: cover }} style={[styles.cover, { height: coverHeight }]} />}
      {children}
    </View>
  )
}

/** The landing's text colour, as far as it can be read on the card. */
export const useCardTextColor = () => {
  const { colors, onBoardingViewPager } = useTheme()
  return textOn(colors.constWhite, onBoardingViewPager.fontColor)
}

const styles = StyleSheet.create({
  card: {
    // Grows with a large system font.
    minHeight: 300,
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 4px 12px 0 rgba(0, 0, 0, 0.12)',
  },
  cover: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
})
