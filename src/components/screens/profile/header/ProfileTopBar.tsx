import { StyleSheet, View } from 'react-native'
import { CircleButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { useGoBack } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { useOpenProfileEditor } from '@/shell/webPages'
import { injectStore, type InputsOf } from '@/state'
import { getThemeToken, useTheme } from '@/theme'

export const ProfileTopBar = ({ isCurrentUser }: { isCurrentUser: boolean }) => {
  const goBack = useGoBack()
  return (
    <View style={styles.bar}>
      <CircleButton {...useButtonLook()} onPress={goBack} type="back" />
      {isCurrentUser && <ProfileSettingsButton />}
    </View>
  )
}

const ProfileSettingsButton = injectStore(({ clientIdStore }: InputsOf<typeof injectStore>) => {
  const t = useTranslation()
  const openEditor = useOpenProfileEditor(clientIdStore)
  return (
    <CircleButton
      {...useButtonLook()}
      label={t('profile.edit')}
      onPress={openEditor}
      type="settings"
    />
  )
})

const useButtonLook = () => {
  const theme = useTheme()
  const own = getThemeToken<string | undefined>(theme, 'secondaryButton.color', undefined)
  return {
    backgroundColor: own ?? theme.colors.secondary,
    fillOpacity: own ? 1 : 0.7,
    style: styles.button,
  }
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingTop: 14,
  },
  button: { height: 32, width: 32 },
})
