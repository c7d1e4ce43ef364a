import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react'
import { Image, StyleSheet, View, type ImageProps } from 'react-native'
import { toImageSource, type Picture } from '@/shell/contexts'
import { getThemeToken, useTheme } from '@/theme'

const CARD_RADIUS = 10

/** The smallest size in which every line of a card fits. */
const LEAST = { height: 340, width: 250 }

/** Fills its parent. In a small parent, the whole card is scaled down so that nothing is cut off. */
export const CardContainer = ({ children }: { children: ReactNode }) => {
  const ground = getThemeToken(useTheme(), 'shareItems.container.backgroundColor', '#F2F2F2')
  const [scale, setScale] = useState(1)
  const side = `${100 / scale}%` as const
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setScale(Math.min(1, layout.width / LEAST.width, layout.height / LEAST.height) || 1)
      }
      style={[styles.card, { backgroundColor: ground }]}
      testID="share-card"
    >
      <View style={[styles.column, { height: side, transform: [{ scale }], width: side }]}>
        {children}
      </View>
    </View>
  )
}

export const LogoContainer = ({ logo }: { logo?: Picture }) => (
  <View style={styles.logoBlock}>
    <CardPicture picture={logo} resizeMode="contain" style={styles.logo} />
  </View>
)

/**
 * Called by each picture that starts loading. Returns the function to call when it has loaded or
 * failed.
 */
export const AwaitPicture = createContext<() => () => void>(() => () => {})

interface CardPictureProps extends Pick<ImageProps, 'resizeMode' | 'style'> {
  picture?: Picture
  /** Shown in place of a picture that is missing or has failed to load. */
  fallback?: ReactNode
}

export const CardPicture = ({ fallback = null, picture, ...look }: CardPictureProps) => {
  const awaitPicture = useContext(AwaitPicture)
  const [status, setStatus] = useState(picture ? 'loading' : 'missing')
  useLayoutEffect(() => (status === 'loading' ? awaitPicture() : undefined), [awaitPicture, status])
  // The handlers are stable, since a browser loads the picture again for each new one.
  const onLoad = useCallback(() => setStatus('shown'), [])
  const onError = useCallback(() => setStatus('missing'), [])
  if (status === 'missing') return fallback
  return (
    <Image
      {...look}
      fadeDuration={0}
      onError={onError}
      onLoad={onLoad}
      source={toImageSource(picture)}
    />
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  card: {
    ...centred,
    borderRadius: CARD_RADIUS,
    height: '100%',
    overflow: 'hidden',
    width: '100%',
  },
  column: centred,
  logoBlock: { ...centred, flex: 1, width: '50%' },
  logo: { height: '100%', width: '80%' },
})
