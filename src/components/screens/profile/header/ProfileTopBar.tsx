import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { CircleIcon } from '@/icons'
import { useGoBack } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { useOpenProfileEditor } from '@/shell/webPages'
import { injectStore, type InputsOf } from '@/state'
import { getThemeToken, readableOn, useTheme } from '@/theme'

export const ProfileTopBar = ({ isCurrentUser }: { isCurrentUser: boolean }) => {
  const t = useTranslation()
  const goBack = useGoBack()
  return (
    <View style={styles.bar}>
      <RoundButton label={t('global.button.back')} onPress={goBack} type="back" />
      {isCurrentUser && <ProfileSettingsButton />}
    </View>
  )
}

const ProfileSettingsButton = injectStore(({ clientIdStore }: InputsOf<typeof injectStore>) => {
  const t = useTranslation()
  const openEditor = useOpenProfileEditor(clientIdStore)
  return <RoundButton label={t('profile.edit')} onPress={openEditor} type="settings" />
})

interface RoundButtonProps {
  label: string
  onPress: () => void
  type: 'back' | 'settings'
}

const RoundButton = ({ label, onPress, type }: RoundButtonProps) => {
  const theme = useTheme()
  const own = getThemeToken<string | undefined>(theme, 'secondaryButton.color', undefined)
  const disc = own ?? theme.colors.secondary
  return (
    <Pressable
      aria-label={label}
      hitSlop={10}
      onPress={() => onPress()}
      role="button"
      style={styles.button}
    >
      <CircleIcon
        backgroundColor={disc}
        color={readableOn(disc)}
        fillOpacity={own ? 1 : 0.7}
        type={type}
      />
    </Pressable>
  )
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
