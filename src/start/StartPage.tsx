import { useEffect, useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'
import { env, getAppName, getEnvironment } from '@/config/build'
import { storage } from '@/device/storage'
import {
  COUNTRY_STORE_KEY,
  getCountryStores,
  injectClient,
  injectLanguage,
  injectLogin,
  injectStore,
  injectUser,
  useSession,
  withI18n,
  type InputsOf,
} from '@/state'
import { readableOn, ThemeModes, useThemeContext, withStyles, type Theme } from '@/theme'
import { fetchJson } from '@/utils/fetchJson'

type StartPageProps = InputsOf<typeof injectUser> &
  InputsOf<typeof injectLogin> &
  InputsOf<typeof injectStore> &
  InputsOf<typeof injectClient> &
  InputsOf<typeof injectLanguage> &
  InputsOf<typeof withI18n> & { styles: ReturnType<typeof getStyles> }

/** Stands where the screens will be: shows that the session, editions, texts, languages and modes work. */
const Page = ({
  appLanguage,
  changeLanguage,
  clientDisplay,
  countryStore,
  isI18nLoaded,
  login,
  logout,
  styles,
  supportedLanguagesList,
  t,
  updateStore,
  user,
  userParentGroup,
  userSubTeam,
}: StartPageProps) => {
  useSession()
  const members = useSampleMembers()
  const { setColorScheme, userThemeMode = ThemeModes.LIGHT } = useThemeContext()

  const chooseCountry = async (country: string) => {
    if (await updateStore(country)) await storage.setItem(COUNTRY_STORE_KEY, country)
  }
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
  const facts = {
    Client: clientDisplay.name,
    Country: countryStore,
    Member: user._id && (user.name ?? 'Without a name'),
    Company: userParentGroup?.name,
    Group: userSubTeam?.name,
  }
  return (
    <ScrollView style={styles.page}>
      <View style={styles.header}>
        <Text style={styles.title}>{getAppName()}</Text>
      </View>
      <View style={styles.content}>
        {isI18nLoaded && <Text style={styles.text}>{t('landing.slide.challenge')}</Text>}
        <View>
          {Object.entries(facts).map(([name, value]) => (
            <Text key={name} style={styles.text}>{`${name}: ${value ?? 'none'}`}</Text>
          ))}
        </View>
        <View style={styles.choices}>
          {members.map(({ id, key, name = 'Without a name', token }) =>
            choice(`${name} (${key})`, id === user._id, () => void login({ id, token })),
          )}
          {user._id && choice('Sign out', false, () => void logout())}
        </View>
        <View style={styles.choices}>
          {getCountryStores()?.map(({ label, value }) =>
            choice(label, value === countryStore, () => void chooseCountry(value)),
          )}
        </View>
        <View style={styles.choices}>
          {supportedLanguagesList.map(
            language =>
              language &&
              choice(language, language === appLanguage, () => void changeLanguage({ language })),
          )}
        </View>
        <View style={styles.choices}>
          {Object.values(ThemeModes).map(mode =>
            choice(mode, mode === userThemeMode, () => setColorScheme(mode)),
          )}
        </View>
      </View>
    </ScrollView>
  )
}

interface SampleMember {
  id: string
  key: string
  name?: string
  token: string
}

/** The local services offer some; any other server has none. */
const useSampleMembers = () => {
  const [members, setMembers] = useState<SampleMember[]>([])
  useEffect(() => {
    fetchJson<SampleMember[]>(`${new URL(env.API_PATH[getEnvironment()]).origin}/sample-members`)
      .then(setMembers)
      .catch(() => {})
  }, [])
  return members
}

const getStyles = ({ colors, fontBody1, fontBody2, fontTitle3 }: Theme) => ({
  page: { flex: 1, backgroundColor: colors.white },
  header: { backgroundColor: colors.primary, paddingTop: 96, padding: 24 },
  title: { ...fontTitle3, color: readableOn(colors.primary) },
  content: { padding: 24, gap: 24 },
  text: fontBody1,
  choices: { flexDirection: 'row' as const, flexWrap: 'wrap' as const, gap: 8 },
  choice: { borderRadius: 20, padding: 12, backgroundColor: colors.grey40 },
  chosen: { backgroundColor: colors.primary },
  choiceText: fontBody2,
  chosenText: { color: readableOn(colors.primary) },
})

export const StartPage = injectUser(
  injectLogin(injectStore(injectClient(injectLanguage(withI18n(withStyles(getStyles)(Page)))))),
)
