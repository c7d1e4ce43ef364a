import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { Image, View, type ImageProps, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { makeStyles } from '@/theme'

// The boxes that the sections of a challenge's page share.

const useStyles = makeStyles(({ colors }) => {
  const sides = { paddingHorizontal: 24 }
  const foot = { bottom: 0, position: 'absolute', width: '100%', zIndex: 2 } as const
  const button = { flex: 1.2, height: 60, justifyContent: 'center' } as const
  return {
    topBar: { pointerEvents: 'box-none', position: 'absolute', top: 0, width: '100%', zIndex: 2 },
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
    bottomRegister: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '100%',
    },
    button,
    instantWinActions: { flexDirection: 'row', height: '100%', width: '100%' },
    prizes: { alignItems: 'center', justifyContent: 'center', paddingRight: 24, width: '50%' },
    instantWinButton: { ...button, width: '50%' },
    margin: { marginTop: 32 },
    padding: sides,
    infos: { ...sides, marginTop: 72 },
    tag: { position: 'absolute', right: 24, top: -60 },
    image: { borderRadius: 10, height: 224, marginBottom: 30, width: '100%' },
    stats: { width: '100%' },
    infoRow: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
    info: { marginBottom: 32, paddingRight: 30, width: '50%' },
  }
})

const box = (name: Exclude<keyof ReturnType<typeof useStyles>, 'image'>) =>
  function Box({ style, ...props }: ViewProps) {
    return <View {...props} style={[useStyles()[name], style]} />
  }

export const TopBarContainer = box('topBar')
export const BottomRegisterContainer = box('bottomRegister')
export const ButtonContainer = box('button')
export const InstantWinActionsContainer = box('instantWinActions')
export const PrizesContainer = box('prizes')
export const ButtonInstantWinContainer = box('instantWinButton')
export const ChallengeMarginContainer = box('margin')
export const ChallengePaddingContainer = box('padding')
export const ChallengeInfosContainer = box('infos')
export const ChallengeTagContainer = box('tag')
export const StatsContainer = box('stats')
export const InfoContainerRow = box('infoRow')
export const InfoContainer = box('info')

export const ImageContainer = ({ style, ...props }: ImageProps) => (
  <Image resizeMode="cover" {...props} style={[useStyles().image, style]} />
)

const BAR = { height: 100, paddingBottom: 36 }

/** By how much the register bar grows where the device's lower edge needs more than its padding. */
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
