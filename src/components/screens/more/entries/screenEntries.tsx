import { Image, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { getBuildValue } from '@/config/build'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { getAppLanguage, useTranslation } from '@/i18n'
import { Globe, Help as HelpDrawing, Mail, MobileApps } from '@/icons'
import { useHasScreen } from '@/shell/navigation'
import {
  getAvailableSupportedMeasurementSystems,
  getCountryStores,
  getStoreCountry,
  getUserLanguage,
  getUserMeasurementSystem,
  userHasGroup,
  type RootState,
} from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { Glyph } from '../drawings/Glyph'
import {
  APPEARANCE_ICONS,
  ChangeTeamIcon,
  MyRewardsCoinIcon,
  PrivacyShieldIcon,
  UnitsIcon,
} from '../drawings/icons'
import { ScreenRow } from './ScreenRow'

// The entries that lead to one screen.

export const Appearance = () => {
  const t = useTranslation()
  const { userThemeMode: mode = 'light' } = useThemeContext()
  const Icon = APPEARANCE_ICONS[mode]
  return (
    <ScreenRow
      leftIcon={<Icon color={useTheme().colors.black100} />}
      rightText={t(`more.appearance.${mode}`)}
      screen={ScreenNames.MORE_APPEARANCE}
      titleKey="more.appearance.title"
    />
  )
}

/** Needs two screens: the one that the row opens leads to `CHANGE_GROUP`, where the team is chosen. */
export const ChangeGroup = () => {
  const { primary } = useTheme().colors
  const hasScreen = useHasScreen()
  if (!useSelector(userHasGroup) || !hasScreen(ScreenNames.CHANGE_GROUP)) return null
  return (
    <ScreenRow
      leftIcon={<ChangeTeamIcon color={primary} />}
      screen={ScreenNames.MORE_CHANGE_GROUP}
      titleKey="ds-settings.menu.change_team"
    />
  )
}

export const ConnectApps = () => (
  <ScreenRow
    leftIcon={<MobileApps scale={0.82} />}
    screen={ScreenNames.MORE_CONNECT_APP_LIST}
    titleKey="more.settings.connectedApps"
  />
)

export const CookiesPrivacy = () => (
  <ScreenRow
    leftIcon={<PrivacyShieldIcon />}
    screen={ScreenNames.MORE_COOKIES_PRIVACY}
    titleKey="ds-settings.menu.cookies_privacy"
  />
)

/** Hidden in editions without countries, where the screen would have nothing to choose from. */
export const CountryStore = () => {
  const country = useSelector(getStoreCountry)
  return getCountryStores() ? (
    <ScreenRow
      leftIcon={<Globe scale={7} />}
      rightText={country}
      screen={ScreenNames.MORE_STORE}
      titleKey="more.settings.countrystore"
    />
  ) : null
}

export const Help = () => (
  <ScreenRow
    leftIcon={<HelpDrawing scale={1} />}
    screen={ScreenNames.MORE_HELP}
    titleKey="more.help.title"
  />
)

export const IOSHealthTracker = () =>
  isIOS ? (
    <ScreenRow
      leftIcon={
        <Image source={require('@/assets/img/onboarding/healthicon.png')} style={styles.health} />
      }
      screen={ScreenNames.MORE_IOS_HEALTH}
      titleKey="more.settings.health.apple"
    />
  ) : null

export const Languages = () => {
  const t = useTranslation()
  const language = useSelector(
    (state: RootState) => getUserLanguage(state) || getAppLanguage(state),
  )
  const flag = `${getBuildValue('ASSETS_URL')}/static/img/flags/${language}@2x.png`
  return (
    <ScreenRow
      leftIcon={<Image source={{ uri: flag }} style={styles.flag} />}
      rightText={t(`more.languages.${language}`)}
      screen={ScreenNames.MORE_LANGUAGES}
      titleKey={`more.languages.${language}`}
    />
  )
}

export const MailNotifications = () => {
  const t = useTranslation()
  return (
    <ScreenRow
      leftIcon={<Mail />}
      screen={ScreenNames.MORE_EMAIL_NOTIFICATIONS}
      subtitle={t('more.settings.email.newsletter.subtitle')}
      titleKey="ds-settings.notifications.email.title"
    />
  )
}

export const Notifications = () => (
  <ScreenRow
    leftIcon={<Glyph color={useTheme().colors.yellow} name="bell" />}
    screen={ScreenNames.MORE_PUSH_NOTIFICATIONS}
    titleKey="ds-settings.notifications.push.title"
  />
)

export const Rewards = () => (
  <ScreenRow
    leftIcon={<MyRewardsCoinIcon color={useTheme().colors.coin} />}
    screen={ScreenNames.MORE_USER_REWARDS}
    titleKey="myrewards.title"
  />
)

/**
 * Does not pass the entry's `features` on: the screen reads them from the client's record, since a
 * link can open it too.
 */
export const Settings = () => (
  <ScreenRow
    leftIcon={<Glyph color="#677286" name="cog" />}
    screen={ScreenNames.MORE_SETTINGS}
    titleKey="more.settings.title"
  />
)

export const Unities = () => {
  const t = useTranslation()
  const { settingsIconColors } = useTheme()
  const system = useSelector(getUserMeasurementSystem)
  const offered = useSelector(getAvailableSupportedMeasurementSystems) ?? []
  if (offered.length <= 1) return null
  return (
    <ScreenRow
      leftIcon={<UnitsIcon color={settingsIconColors.unities} />}
      rightText={t(`more.unities.${system}`)}
      screen={ScreenNames.MORE_UNITIES}
      titleKey="more.unities.title"
    />
  )
}

const styles = StyleSheet.create({
  health: { height: 24, width: 24 },
  flag: { height: 16, width: 23 },
})
