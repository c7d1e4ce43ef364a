import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { RichText } from '@/shell/kit/RichText/RichText'
import { defineScreen, useOpenScreen } from '@/shell/navigation'
import { BoldText } from '@/shell/ui'
import { useOpenPage } from '@/shell/webPages'
import { getClientDisplay } from '@/state'
import { makeStyles } from '@/theme'
import { PrivacyIllustration } from '../drawings/illustrations'
import { MorePage } from '../MorePage'

/** Explains what happens with the member's data, and leads to the consent screen. */
const Screen = () => {
  const styles = useStyles()
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const openPage = useOpenPage()
  const link = t('ds-settings.cookies_privacy.subtitleLink')
  const values = { clientName: useSelector(getClientDisplay)?.name, link }
  return (
    <MorePage contentStyle={styles.content} title={t('ds-settings.cookies_privacy.title')}>
      <RichText
        spans={[
          {
            text: t('ds-settings.cookies_privacy.subtitleLinkText'),
            style: [styles.bold, styles.link],
            onPress: () => openPage(link),
          },
        ]}
        style={styles.text}
        text={t('ds-settings.cookies_privacy.subtitle', values)}
      />
      <View style={styles.illustration}>
        <PrivacyIllustration />
      </View>
      <BoldText role="heading" size={16} style={styles.heading}>
        {t('ds-settings.cookies_privacy.aboutTitle')}
      </BoldText>
      <RichText
        spans={[{ style: styles.bold }]}
        style={styles.text}
        text={t('ds-settings.cookies_privacy.aboutSubtitle', values)}
      />
      <VekButton
        buttonStyle={styles.button}
        onPress={() => openScreen(ScreenNames.COOKIES_PRIVACY)}
        title={t('ds-settings.cookies_privacy.button')}
        type="round"
      />
    </MorePage>
  )
}

const useStyles = makeStyles(({ colors, fontBody3, fontBold, fontColor }) => ({
  content: { paddingHorizontal: 20, paddingTop: 20 },
  text: { ...fontBody3, color: fontColor.primary },
  bold: fontBold,
  link: { color: colors.primaryText },
  illustration: { marginVertical: 12, paddingHorizontal: '10%' },
  heading: { marginBottom: 6 },
  button: { alignSelf: 'center', height: 40, marginBottom: 60, marginTop: 12, maxWidth: 200 },
}))

export const MoreCookiesPrivacyScreen = defineScreen(ScreenNames.MORE_COOKIES_PRIVACY, Screen)
