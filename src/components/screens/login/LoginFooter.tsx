import { Pressable, StyleSheet, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { VandrelLogo } from '@/icons'
import { withLoginContext } from '@/shell/contexts'
import { withI18n, type InputsOf, type WithI18n } from '@/state'
import { Text, useTheme } from '@/theme'
import { getLoginColors } from './loginTheme'

type LoginFooterProps = Pick<InputsOf<typeof withLoginContext>, 'loginKeys'> &
  Pick<WithI18n, 't'> & {
    handlePressSignup: () => void
    handlePressLogin: () => void
  }

/**
 * The sign-up button for new members, above the login for those who have an account. Both have a
 * title even if the client has taken back the edition's.
 */
const Footer = ({ handlePressLogin, handlePressSignup, loginKeys, t }: LoginFooterProps) => {
  const theme = useTheme()
  const colors = getLoginColors(theme)
  const { hasIcon, primaryButtonTitle, secondaryButton } = loginKeys ?? {}
  const isOnTwoLines = Boolean(secondaryButton?.isSSOSignin)
  const text = [styles.text, { fontFamily: theme.fontRegular.fontFamily }]
  return (
    <View style={styles.footer}>
      <VekButton
        title={t(primaryButtonTitle ?? 'loginOnboarding.signup.title')}
        type="round"
        backgroundColor={colors.buttonColor}
        buttonStyle={styles.button}
        icon={hasIcon && <VandrelLogo size={24} color={colors.buttonTitle.color} />}
        titleStyle={[theme.fontBold, colors.buttonTitle, hasIcon && styles.besideIcon]}
        onPress={handlePressSignup}
      />
      <Pressable
        onPress={handlePressLogin}
        role="button"
        style={[styles.login, !isOnTwoLines && styles.oneLine]}
      >
        <Text style={[text, { color: isOnTwoLines ? colors.textColor : colors.subtitleColor }]}>
          {t(secondaryButton?.subtitle)}
        </Text>
        <Text
          style={[
            text,
            theme.fontBold,
            { color: isOnTwoLines ? colors.ssoLinkColor : colors.subtitleLinkColor },
          ]}
        >
          {t(secondaryButton?.title ?? 'global.button.toConnect')}
        </Text>
      </Pressable>
    </View>
  )
}

export const LoginFooter = withLoginContext(withI18n(Footer))

const styles = StyleSheet.create({
  footer: { alignItems: 'center', width: '100%', gap: 8 },
  button: { width: 285, maxWidth: '100%' },
  besideIcon: { marginLeft: 20 },
  login: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  oneLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
})
