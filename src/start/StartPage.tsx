import { useEffect } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { getAppName } from '@/config/build'
import {
  injectLanguage,
  setClient,
  withI18n,
  type QelStore,
  type WithI18n,
  type WithLanguage,
} from '@/state'
import { readableOn, ThemeModes, useThemeContext, withStyles, type Theme } from '@/theme'

type StartPageProps = WithI18n & WithLanguage & { styles: ReturnType<typeof getStyles> }

/** Stands where the screens will be: shows that edition, texts, languages and modes work. */
const Page = ({
  appLanguage,
  changeLanguage,
  isI18nLoaded,
  styles,
  supportedLanguagesList,
  t,
}: StartPageProps) => {
  const dispatch = useDispatch<QelStore['dispatch']>()
  useEffect(() => {
    dispatch(setClient())
  }, [dispatch])
  const { setColorScheme, userThemeMode = ThemeModes.LIGHT } = useThemeContext()

  const choice = (name: string, isChosen: boolean, choose: () => void) => (
    <Pressable
      key={name}
      style={[styles.choice, isChosen && styles.chosen]}
      onPress={choose}
      role="button"
      aria-pressed={isChosen}
    >
      <Text style={[styles.choiceText, isChosen && styles.chosenText]}>{name}</Text>
    </Pressable>
  )
  return (
    <ScrollView style={styles.page}>
      <View style={styles.header}>
        <Text style={styles.title}>{getAppName()}</Text>
      </View>
      {isI18nLoaded && (
        <View style={styles.content}>
          <Text style={styles.text}>{t('landing.slide.challenge')}</Text>
          <View style={styles.choices}>
            {supportedLanguagesList.map(
              language =>
                language &&
                choice(language, language === appLanguage, () => changeLanguage({ language })),
            )}
          </View>
          <View style={styles.choices}>
            {Object.values(ThemeModes).map(mode =>
              choice(mode, mode === userThemeMode, () => setColorScheme(mode)),
            )}
          </View>
        </View>
      )}
    </ScrollView>
  )
}

const getStyles = ({ colors, fontBody1, fontBody2, fontTitle3 }: Theme) => ({
  page: { flex: 1, backgroundColor: colors.white },
  header: { backgroundColor: colors.primary, paddingTop: 96, padding: 24 },
  title: { ...fontTitle3, color: readableOn(colors.primary) },
  content: { padding: 24, gap: 24 },
  text: fontBody1,
  choices: { flexDirection: 'row' as const, gap: 8 },
  choice: { borderRadius: 20, padding: 12, backgroundColor: colors.grey40 },
  chosen: { backgroundColor: colors.primary },
  choiceText: fontBody2,
  chosenText: { color: readableOn(colors.primary) },
})

export const StartPage = injectLanguage(withI18n(withStyles(getStyles)(Page)))
