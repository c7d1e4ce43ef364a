import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { Image, View, type ImageProps, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { box } from '@/shell/ui'
import { makeStyles } from '@/theme'

// The styled containers that the sections of a challenge's page share.

const sides = { paddingHorizontal: 24 }
const foot = { bottom: 0, position: 'absolute', width: '100%', zIndex: 2 } as const

export const TopBarContainer = box({
  pointerEvents: 'box-none',
  position: 'absolute',
  top: 0,
  width: '100%',
  zIndex: 2,
})
export const BottomRegisterContainer = box({
  alignItems: 'center',
  flexDirection: 'row',
  justifyContent: 'space-between',
  width: '100%',
})
export const ButtonContainer = box({ flex: 1.2, height: 60, justifyContent: 'center' })
export const ChallengeMarginContainer = box({ marginTop: 32 })
export const ChallengePaddingContainer = box(sides)
export const ChallengeInfosContainer = box({ ...sides, marginTop: 72 })
export const ChallengeTagContainer = box({ position: 'absolute', right: 24, top: -60 })
export const StatsContainer = box({ width: '100%' })
export const InfoContainerRow = box({ flexDirection: 'row', flexWrap: 'wrap', width: '100%' })
export const InfoContainer = box({ marginBottom: 32, paddingRight: 30, width: '50%' })

export const ImageContainer = ({ style, ...props }: ImageProps) => (
  <Image resizeMode="cover" {...props} style={[useStyles().image, style]} />
)

const BAR = { height: 100, paddingBottom: 36 }

/** Returns how much taller the register bar is on devices whose bottom inset exceeds its padding. */
const useGrowth = () => Math.max(0, useSafeAreaInsets().bottom - BAR.paddingBottom)

export const ChallengeRegisterWrapper = (props: ViewProps) => (
  <View {...props} style={[useStyles().registerWrapper, { height: 150 + useGrowth() }]} />
)

export const LinearGradientContainer = (props: ComponentProps<typeof LinearGradient>) => (
  <LinearGradient {...props} style={[useStyles().fade, { bottom: BAR.height + useGrowth() }]} />
)

export const ChallengeRegisterContainer = (props: ViewProps) => {
  const growth = useGrowth()
  const size = { height: BAR.height + growth, paddingBottom: BAR.paddingBottom + growth }
  return <View {...props} style={[useStyles().register, size]} />
}

/** Lets the end of the page scroll clear of the register bar. */
export const ChallengeDescriptionContainer = (props: ViewProps) => (
  <ChallengePaddingContainer {...props} style={{ paddingBottom: 180 + useGrowth() }} />
)

const useStyles = makeStyles(({ colors }) => ({
  image: { borderRadius: 10, height: 224, marginBottom: 30, width: '100%' },
  registerWrapper: { ...foot, pointerEvents: 'box-none' },
  fade: { height: 40, pointerEvents: 'none', position: 'absolute', width: '100%' },
  register: {
    ...sides,
    ...foot,
    alignItems: 'center',
    backgroundColor: colors.white,
    flexDirection: 'row',
    justifyContent: 'center',
  },
}))
