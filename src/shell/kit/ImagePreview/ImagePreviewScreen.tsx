import { Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { CloseRound } from '@/icons'
import { defineScreen, onGoBack, readParams, type ScreenProps } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { CenteredContainer } from '@/shell/ui'
import { getThemeToken, useTheme } from '@/theme'
import { LoadingImage } from './LoadingImage'

/** A single picture on a black background. */
export const ImagePreview = ({
  navigation,
  route,
}: ScreenProps<typeof ScreenNames.IMAGE_PREVIEW>) => {
  const theme = useTheme()
  const { constBlack, primary } = theme.colors
  const t = useTranslation()
  const { top } = useSafeAreaInsets()
  useStatusBarGround(constBlack)
  const { imageSource } = readParams(route, { imageSource: 'text' })
  return (
    <CenteredContainer
      style={[styles.screen, { backgroundColor: constBlack, paddingVertical: top }]}
    >
      <LoadingImage
        resizeMode="contain"
        source={imageSource ? { uri: imageSource } : undefined}
        style={styles.picture}
      />
      <Pressable
        aria-label={t('global.button.close')}
        onPress={() => onGoBack(route, navigation)}
        role="button"
        style={styles.close}
      >
        <CloseRound
          size={64}
          color={getThemeToken(theme, 'imagePreview.closeButton.color', primary)}
          crossColor={constBlack}
        />
      </Pressable>
    </CenteredContainer>
  )
}

export const ImagePreviewScreen = defineScreen(ScreenNames.IMAGE_PREVIEW, ImagePreview)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { height: '100%', width: '100%' },
  close: { alignSelf: 'center', bottom: 56, position: 'absolute' },
})
