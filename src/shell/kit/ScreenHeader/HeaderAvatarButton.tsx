import { useNavigation } from '@react-navigation/native'
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import { getPlatform } from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { Avatar } from '@/design-system/vek-ui'
import { Profile } from '@/icons'
import type { ScreenNavigation } from '@/shell/navigation'
import { injectMember, withI18n, type InputsOf, type WithI18n } from '@/state'
import { withStyles, withTheme, type Theme } from '@/theme'
import { getUserInitials } from '@/utils/members'

interface HeaderAvatarButtonProps
  extends Pick<InputsOf<typeof injectMember>, 'user'>, Pick<WithI18n, 't'> {
  size?: number
  style?: StyleProp<ViewStyle>
  styles: ReturnType<typeof getStyles>
  theme: Theme
}

/** Opens the profile of a signed-in member, or the sign-up for everybody else. */
const AvatarButton = ({ size, style, styles, t, theme, user }: HeaderAvatarButtonProps) => {
  const { navigate } = useNavigation<ScreenNavigation>()
  const openProfile = () =>
    navigate(ScreenNames.PROFILE, { initialRoute: ScreenNames.TAB_DASHBOARD, userId: user._id })
  const signUp = () =>
    navigate(ScreenNames.LOGIN, { screen: ScreenNames.LOGIN_SIGNUP, params: { close: true } })
  return (
    <View style={[styles.avatar, style]}>
      {user._id ? (
        <Avatar
          accessibilityLabel={t('ds-challenges.race.info.see_profile')}
          onPress={openProfile}
          overlayColor={theme.colors.primary}
          size={size}
          source={user.picture}
          title={getUserInitials(user.name)}
        />
      ) : (
        <Pressable aria-label={t('global.button.toConnect')} onPress={signUp} role="button">
          <Profile platform={getPlatform()} />
        </Pressable>
      )}
    </View>
  )
}

export const getStyles = (_theme: Theme) => ({
  avatar: { flex: 1, alignItems: 'flex-end' as const, justifyContent: 'center' as const },
})

export const HeaderAvatarButton = injectMember(
  withStyles(getStyles)(withI18n(withTheme(AvatarButton))),
)
