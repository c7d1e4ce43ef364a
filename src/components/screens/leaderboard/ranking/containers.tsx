import type { ComponentProps, ReactNode } from 'react'
import { View, type DimensionValue } from 'react-native'
import Animated from 'react-native-reanimated'
import { makeStyles } from '@/theme'

interface Box {
  children?: ReactNode
}

/** `width` is in per cent of the podium. */
export const PodiumSeatContainer = ({
  children,
  marginTop = 0,
  width = 30,
}: Box & { marginTop?: number; width?: number }) => (
  <View style={[useStyles().seat, { marginTop, width: `${width}%` }]}>{children}</View>
)

export const PodiumContainer = ({ children }: Box) => (
  <View style={useStyles().podium}>{children}</View>
)

export const StickyContainer = ({ children }: Box) => (
  <View style={useStyles().sticky}>{children}</View>
)

export const RankingContainer = ({ children, height }: Box & { height: DimensionValue }) => (
  <View style={[useStyles().ranking, { height }]}>{children}</View>
)

export const ScrollListContainer = ({
  children,
  paddingBottom,
}: Box & { paddingBottom: number }) => (
  <View style={[useStyles().list, { paddingBottom }]}>{children}</View>
)

/** The card behind a pinned row. Its style may be animated. */
export const StickyCard = ({ style, ...props }: ComponentProps<typeof Animated.View>) => (
  <Animated.View {...props} style={[useStyles().card, style]} />
)

const useStyles = makeStyles(({ colors }) => ({
  seat: { alignItems: 'center' },
  // The margin leaves space for the medals, which stick out above the pictures.
  podium: { flexDirection: 'row', marginBottom: 20, marginTop: 12, minHeight: 140 },
  sticky: { bottom: 0, left: 0, position: 'absolute', right: 0, zIndex: 2 },
  ranking: { flexShrink: 1, overflow: 'hidden', width: '100%' },
  list: { flexGrow: 1, flexShrink: 1 },
  card: {
    backgroundColor: colors.white,
    borderTopColor: colors.grey40,
    borderTopWidth: 1,
    boxShadow: [
      { offsetX: 0, offsetY: -4, blurRadius: 8, spreadDistance: -6, color: colors.shadowColor },
    ],
    width: '100%',
  },
}))
