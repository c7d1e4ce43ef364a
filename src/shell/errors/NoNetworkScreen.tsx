import { useNetInfo } from '@react-native-community/netinfo'
import { useContext, useEffect, useState } from 'react'
import { Image, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { hideNativeSplash } from '@/device/nativeSplash'
import { restart } from '@/device/restart'
import { VekButton } from '@/design-system/vek-ui'
import { AppContext, toImageSource } from '@/shell/contexts'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { ScreenContainer, useTransition } from '@/shell/ui'
import { getThemeToken, Text, textOn, useRegisteredTheme, withStyles, type Theme } from '@/theme'
import { getNoNetworkKeys, type OfflineTexts } from '@/utils/offlineTexts'

interface NoNetworkScreenProps {
  /** The texts of the crash screen, which replace those about the network. */
  crashKeys?: OfflineTexts
  styles: ReturnType<typeof getStyles>
}

/**
 * Says that the application is offline or has crashed. The restart button appears as soon as there
 * is a network.
 */
const Screen = ({ crashKeys, styles }: NoNetworkScreenProps) => {
  const { noNetworkKeys, splashLogo } = useContext(AppContext) ?? {}
  const [offlineTexts, setOfflineTexts] = useState<OfflineTexts>()
  useEffect(hideNativeSplash, [])
  useEffect(() => {
    getNoNetworkKeys({ platformNoNetworkKeys: noNetworkKeys }).then(setOfflineTexts)
  }, [noNetworkKeys])

  const theme = useRegisteredTheme()
  const look = offlineTexts ? noNetworkKeys : undefined
  const texts = offlineTexts && (crashKeys ?? offlineTexts)
  const ground = look?.backgroundColor ?? theme.colors.primary
  useStatusBarGround(ground)
  const buttonGround = getThemeToken(theme, 'secondaryButton.color', theme.colors.white)
  const color = textOn(
    ground,
    look?.textColor ?? getThemeToken(theme, 'noNetwork.buttonTextColor', theme.colors.white),
  )
  const ownButtonColor = theme.secondaryButton ? look?.buttonTextColor : undefined
  const picture = toImageSource(look?.image ?? splashLogo)
  return (
    <ScreenContainer style={[styles.screen, { backgroundColor: ground }]}>
      {picture && (
        <Image
          source={picture}
          resizeMode="contain"
          style={[styles.picture, !look?.imageStyle?.height && styles.shape, look?.imageStyle]}
        />
      )}
      <Text role="heading" style={[styles.title, { color }]}>
        {texts?.title}
      </Text>
      <Text style={[styles.subtitle, { color }]}>{texts?.subTitle}</Text>
      <View style={styles.buttonArea}>
        {texts && (
          <RestartButton
            title={texts.buttonTitle}
            // After a crash, the restart ignores the launch link, which may open the screen that
            // has crashed.
            isFresh={Boolean(crashKeys)}
            backgroundColor={buttonGround}
            color={textOn(buttonGround, ownButtonColor ?? theme.colors.primary)}
          />
        )}
      </View>
    </ScreenContainer>
  )
}

interface RestartButtonProps {
  title: string
  isFresh: boolean
  backgroundColor: string
  color: string
}

const RestartButton = ({ backgroundColor, color, isFresh, title }: RestartButtonProps) => {
  const isConnected = useNetInfo().isConnected === true
  const { isDrawn, position } = useTransition(isConnected)
  const movement = useAnimatedStyle(() => ({
    opacity: position.value,
    transform: [{ translateY: (position.value - 1) * 30 }],
  }))
  if (!isDrawn) return null
  return (
    <Animated.View style={[{ width: '80%', marginTop: 45 }, movement]}>
      <VekButton
        type="round"
        title={title}
        backgroundColor={backgroundColor}
        titleStyle={{ color, fontSize: 18, lineHeight: 22 }}
        onPress={() => {
          if (isConnected) void restart({ isFresh })
        }}
      />
    </Animated.View>
  )
}

const getStyles = ({ fontBody3, fontBold }: Theme) => ({
  screen: {
    alignItems: 'center' as const,
    justifyContent: 'center' as const,
    // A safe area takes a percentage for points.
    paddingHorizontal: 40,
  },
  picture: {
    width: '100%' as const,
    // Replaces the height of the file, which phones take otherwise.
    height: 'auto' as const,
    flexShrink: 1,
    marginBottom: 20,
  },
  shape: { aspectRatio: 4 / 3 },
  title: { ...fontBold, fontSize: 18, lineHeight: 27, textAlign: 'center' as const },
  subtitle: { ...fontBody3, fontSize: 16, lineHeight: 26, textAlign: 'center' as const },
  buttonArea: { width: '100%' as const, height: 111, alignItems: 'center' as const },
})

export const NoNetworkScreen = withStyles(getStyles)(Screen)
