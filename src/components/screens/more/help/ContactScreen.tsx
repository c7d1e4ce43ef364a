import { StyleSheet } from 'react-native'
import { getMailContact } from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { openOutside } from '@/device/openOutside'
import { useTranslation } from '@/i18n'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { useOpenPage } from '@/shell/webPages'
import { MorePage } from '../MorePage'

const Screen = ({ route }: ScreenProps<typeof ScreenNames.MORE_CONTACT>) => {
  const t = useTranslation()
  const openPage = useOpenPage()
  const { mailto } = readParams(route, { mailto: 'flag' })
  const write = () => {
    const address = getMailContact()
    if (mailto && address) openOutside(`mailto:${address}`)
    else openPage(t('more.contact.zendeskHelpUrl'))
  }
  return (
    <MorePage contentStyle={styles.content} title={t('more.help.contact')}>
      <RegularText size={16} style={styles.text}>
        {t('contact.support')}
      </RegularText>
      <VekButton
        buttonStyle={styles.button}
        onPress={write}
        title={t('contact.sendMail').toUpperCase()}
        type="round"
      />
    </MorePage>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, justifyContent: 'center', padding: 24 },
  text: { lineHeight: 24, textAlign: 'center' },
  button: { height: 50, maxWidth: '100%', width: 310 },
})

export const ContactScreen = defineScreen(ScreenNames.MORE_CONTACT, Screen)
