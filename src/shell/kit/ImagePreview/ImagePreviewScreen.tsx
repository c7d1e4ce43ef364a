import { Pressable, StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { CloseRound } from '@/icons'
import { onGoBack } from '@/shell/navigation'
import { CenteredContainer } from '@/shell/ui'
import { getThemeToken, useTheme } from '@/theme'
import { LoadingImage } from './LoadingImage'

interface ImagePreviewProps {
  navigation: Parameters<typeof onGoBack>[1]
  route: { name: string; params?: { imageSource?: string } }
}

/** One picture alone on black. */
export const ImagePreview = ({ navigation, route }: ImagePreviewProps) => {
  const theme = useTheme()
  const { constBlack, primary } = theme.colors
  const t = useTranslation()
  const { imageSource } = route.params ?? {}
  return (
    <CenteredContainer style={[styles.screen, { backgroundColor: constBlack }]}>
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

export const ImagePreviewScreen = { name: ScreenNames.IMAGE_PREVIEW, component: ImagePreview }

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { height: '100%', width: '100%' },
  close: { alignSelf: 'center', bottom: 56, position: 'absolute' },
})
