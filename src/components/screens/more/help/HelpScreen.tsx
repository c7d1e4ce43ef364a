import type { ReactElement } from 'react'
import { Image, Pressable, StyleSheet, View, type TextStyle } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { Contact, Flag, Help, Rankings, TC, Thunder, Warning } from '@/icons'
import { defineScreen, useHasScreen, useOpenScreen } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { useOpenPage } from '@/shell/webPages'
import { getMoreFeatureSelector, injectUser } from '@/state'
import { getThemeToken, useTheme } from '@/theme'
import { Glyph, isGlyph } from '../drawings/Glyph'
import { ChevronIcon } from '../drawings/icons'
import { MorePage } from '../MorePage'

interface HelpItem {
  title?: string
  /** One of the icons in `drawings`, "CustomImage" for `iconUrl`, or a glyph of the icon font. */
  icon?: string
  iconUrl?: string
  /** The translation key of the URL. */
  url?: string
  /** A route, which takes precedence over `url`. */
  screen?: ScreenName
  params?: object
}

const builtInItems: HelpItem[] = [
  { title: 'more.points.title', icon: 'Thunder', url: 'more.points.link' },
  { title: 'more.activities.title', icon: 'Warning', url: 'more.activities.link' },
  { title: 'more.challenges.title', icon: 'Flag', url: 'more.challenges.link' },
  { title: 'more.help.terms', icon: 'TC', url: 'more.help.termsUrl' },
  { title: 'more.help.privacy', icon: 'Privacy', url: 'more.help.privacyUrl' },
  { title: 'more.help.faq', icon: 'HelpIcon', url: 'more.contact.zendeskUrl' },
  { title: 'more.help.contact', icon: 'ContactUs', screen: ScreenNames.MORE_CONTACT },
]

const getConfiguredItems = getMoreFeatureSelector('more.myAccount', 'Help')

const Screen = () => {
  const t = useTranslation()
  const items: HelpItem[] = useSelector(getConfiguredItems) ?? builtInItems
  return (
    <MorePage title={t('more.help.title')}>
      {items.map((item, place) => (
        <HelpRow key={place} item={item} />
      ))}
    </MorePage>
  )
}

const HelpRow = ({ item }: { item: HelpItem }) => {
  const t = useTranslation()
  const theme = useTheme()
  const openScreen = useOpenScreen()
  const hasScreen = useHasScreen()
  const openPage = useOpenPage()
  const { params, screen, title, url } = item
  if (screen && !hasScreen(screen)) return null
  const open = () => {
    if (screen) openScreen(screen, params && { ...params })
    else if (url) openPage(t(url))
  }
  const font = getThemeToken<TextStyle>(theme, 'fontSettings', {})
  return (
    <Pressable
      onPress={open}
      role="button"
      style={[styles.row, { borderBottomColor: theme.colors.grey40 }]}
    >
      <View aria-hidden style={styles.icon}>
        <ItemIcon {...item} />
      </View>
      <RegularText size={17} style={[styles.title, font, { color: theme.fontColor.primary }]}>
        {title && t(title)}
      </RegularText>
      <ChevronIcon color={theme.colors.disabledTab} />
    </Pressable>
  )
}

const ItemIcon = ({ icon = '', iconUrl }: HelpItem) => {
  const { primary, primaryText } = useTheme().colors
  const drawings: Record<string, ReactElement> = {
    Thunder: <Thunder color={primaryText} height={24} width={14} />,
    ContactUs: <Contact />,
    Warning: <Warning height={22} width={22} />,
    Flag: <Flag height={22} />,
    TC: <TC />,
    Privacy: <Image source={require('@/assets/img/hammer.png')} style={styles.picture} />,
    HelpIcon: <Help />,
    Rankings: <Rankings height={22} width={22} />,
    CustomImage: <Image source={{ uri: iconUrl }} style={styles.picture} />,
  }
  if (Object.hasOwn(drawings, icon)) return drawings[icon]
  return <Glyph color={primary} name={isGlyph(icon) ? icon : 'link'} />
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', borderBottomWidth: 1, flexDirection: 'row', gap: 12, padding: 16 },
  icon: { alignItems: 'center', width: 25 },
  picture: { height: 22, width: 22 },
  title: { flex: 1 },
})

export const HelpScreen = defineScreen(ScreenNames.MORE_HELP, injectUser(Screen))
