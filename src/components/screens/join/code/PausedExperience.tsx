import { StyleSheet, View } from 'react-native'
import { getBuildValue } from '@/config/build'
import { getValueFromDeviceType } from '@/config/platform'
import { openOutside } from '@/device/openOutside'
import { useTranslation } from '@/i18n'
import { AppLogoHeader } from '@/shell/kit/AppLogoHeader/AppLogoHeader'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { Text, useRegisteredTheme } from '@/theme'
import { JoinButton } from '../parts/JoinButton'
import { useJoinStyles } from '../parts/joinStyles'

/** Says that the company's challenges are paused, and points to the maker's other applications. */
export const PausedExperience = ({ onClose }: { onClose: () => void }) => {
  const { subtitle, title } = useJoinStyles()
  const { marvo } = useRegisteredTheme().colors
  const t = useTranslation()
  return (
    <ColoredPage>
      <View style={styles.message}>
        <AppLogoHeader />
        <Text role="heading" style={[title, styles.title]}>
          {t('onboarding.noExperience.title')}
        </Text>
        <Text style={subtitle}>{t('onboarding.noExperience.description')}</Text>
      </View>
      <JoinButton
        color={marvo}
        onPress={openDeveloperPage}
        style={styles.button}
        title={t('onboarding.noExperience.button.discover')}
      />
      <JoinButton
        isPlain
        onPress={onClose}
        style={styles.button}
        title={t('global.button.close')}
      />
    </ColoredPage>
  )
}

const openDeveloperPage = () => {
  const address = getValueFromDeviceType(
    getBuildValue('ANDROID_DEVELOPER_URL'),
    getBuildValue('IOS_DEVELOPER_URL'),
  )
  if (address) openOutside(address)
}

const styles = StyleSheet.create({
  message: {
    alignItems: 'center',
    flexGrow: 1,
    gap: 16,
    justifyContent: 'center',
    paddingTop: 24,
    width: '100%',
  },
  title: { fontSize: 18, lineHeight: 24 },
  button: { maxWidth: '90%', width: 280 },
})
