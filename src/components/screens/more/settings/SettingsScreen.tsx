import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { appVersion, buildNumber } from '@/config/package'
import { ScreenNames } from '@/config/routes'
import { defineScreen } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { compose, getMoreFeatureSelector, injectUser, withI18n, type InputsOf } from '@/state'
import { useTheme } from '@/theme'
import { OnBoarding, SentryCrashButtons } from '../entries/stageEntries'
import { MoreSectionEntries } from '../menu/MoreSectionEntries'
import { MorePage } from '../MorePage'
import { DeleteAccountEntry } from './DeleteAccountEntry'
import { LogoutButton } from './LogoutButton'

const wrap = compose(injectUser, withI18n)

const getEntries = getMoreFeatureSelector('more.myAccount', 'Settings')

const Screen = ({ t, user }: InputsOf<typeof wrap>) => (
  <MorePage contentStyle={styles.content} isGrey title={t('more.settings.title')} withProfile>
    <MoreSectionEntries features={useSelector(getEntries)} user={user} />
    <OnBoarding />
    <SentryCrashButtons />
    {user._id ? <LogoutButton /> : null}
    <DeleteAccountEntry />
    <RegularText color={useTheme().fontColor.secondary} style={styles.version}>
      {`${t('more.settings.version', { build: appVersion })}\n(${buildNumber})`}
    </RegularText>
  </MorePage>
)

const styles = StyleSheet.create({
  content: { paddingBottom: 32, paddingTop: 16 },
  version: { textAlign: 'center' },
})

export const SettingsScreen = defineScreen(ScreenNames.MORE_SETTINGS, wrap(Screen))
