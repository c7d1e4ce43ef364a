import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { defineScreen } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { getClientDisplay } from '@/state'
import { useTheme, useThemeContext, type ThemeMode } from '@/theme'
import { APPEARANCE_ICONS, SelectionCircle } from '../drawings/icons'
import { MoreMenuRow } from '../menu/MoreMenuRow'
import { MorePage } from '../MorePage'

const Screen = () => {
  const t = useTranslation()
  const { black100, grey80, primary } = useTheme().colors
  const { setColorScheme, userThemeMode: current = 'light' } = useThemeContext()
  const appName = useSelector(getClientDisplay)?.name
  return (
    <MorePage isGrey title={t('more.appearance.title')}>
      <View role="radiogroup">
        {Object.entries(APPEARANCE_ICONS).map(([mode, Icon]) => (
          <MoreMenuRow
            key={mode}
            isChosen={mode === current}
            leftIcon={<Icon color={black100} />}
            onPress={() => setColorScheme(mode as ThemeMode)}
            rightComponent={mode === current && <SelectionCircle color={primary} />}
            title={t(`more.appearance.${mode}`)}
          />
        ))}
      </View>
      <RegularText color={grey80} size={12} style={styles.note}>
        {t('more.settings.appearance.subtitle', { appName })}
      </RegularText>
    </MorePage>
  )
}

const styles = StyleSheet.create({ note: { lineHeight: 16, margin: 16 } })

export const AppearanceScreen = defineScreen(ScreenNames.MORE_APPEARANCE, Screen)
