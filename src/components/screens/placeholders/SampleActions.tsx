import { useNavigation, useRoute, type NavigationProp } from '@react-navigation/native'
import { useEffect, useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { env, getEnvironment } from '@/config/build'
import { dayjs } from '@/config/dates'
import { ScreenNames } from '@/config/routes'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { getNextScreenFromState } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import {
  COUNTRY_STORE_KEY,
  createInjector,
  getCountryStores,
  injectLogin,
  injectStore,
  injectUpdateUser,
  setShouldSeeCookies,
  type InputsOf,
} from '@/state'
import { readableOn, useTheme } from '@/theme'
import { fetchJson } from '@/utils/fetchJson'

/** What development and test builds need until the screen is there: a way in, through and out. */
export const SampleActions = () => {
  const { name } = useRoute()
  const around = useNavigation().getParent()?.getState()
  const isOnboarding = around?.routes[around.index]?.name === ScreenNames.ONBOARDING
  if (isOnboarding) return <NextStep />
  switch (name) {
    case ScreenNames.LOGIN_SIGNUP:
      return <SampleMembers />
    case ScreenNames.COOKIES_PRIVACY:
      return <RefuseTrackers />
    case ScreenNames.MORE_SETTINGS:
    case ScreenNames.MORE_STORE:
      return <Countries />
  }
}

interface SampleMember {
  id: string
  key: string
  name?: string
  token: string
}

const SampleMembers = injectLogin(({ login }: Pick<InputsOf<typeof injectLogin>, 'login'>) => {
  const [members, setMembers] = useState<SampleMember[]>([])
  useEffect(() => {
    // The local services offer some; any other server has none.
    fetchJson<SampleMember[]>(`${new URL(env.API_PATH[getEnvironment()]).origin}/sample-members`)
      .then(setMembers)
      .catch(() => {})
  }, [])
  return (
    <Actions>
      {members.map(({ id, key, name = 'Without a name', token }) => (
        <Action key={key} name={`${name} (${key})`} onPress={() => login({ id, token })} />
      ))}
    </Actions>
  )
})

/** Goes on as the flow's screens will. After the last one the member has been onboarded. */
const NextStep = injectUpdateUser(
  ({ updateUserMeta }: Pick<InputsOf<typeof injectUpdateUser>, 'updateUserMeta'>) => {
    const navigation = useNavigation<NavigationProp<Record<string, undefined>>>()
    const next = getNextScreenFromState(navigation.getState(), useRoute().name)
    const goOn = () =>
      next ? navigation.navigate(next) : updateUserMeta({ onboardedAtApp: dayjs().utc().format() })
    return (
      <Actions>
        <Action name="Next" onPress={goOn} />
      </Actions>
    )
  },
)

const injectConsent = createInjector({ actions: { setShouldSeeCookies } })

const RefuseTrackers = injectConsent(
  ({ setShouldSeeCookies: setIsNeeded }: InputsOf<typeof injectConsent>) => {
    const refuse = async () => {
      const cookies = { mixpanel: false, braze: false, adjust: false }
      const consent = { cookies, validationDate: dayjs().unix() }
      await storage.setItem(AsyncStorageConstants.COOKIES, JSON.stringify(consent))
      setIsNeeded(false)
    }
    return (
      <Actions>
        <Action name="Refuse all" onPress={refuse} />
      </Actions>
    )
  },
)

type CountriesProps = Pick<InputsOf<typeof injectLogin>, 'logout'> &
  Pick<InputsOf<typeof injectStore>, 'countryStore' | 'updateStore'>

const Countries = injectLogin(
  injectStore(({ countryStore, logout, updateStore }: CountriesProps) => {
    const choose = async (country: string) => {
      if (await updateStore(country)) await storage.setItem(COUNTRY_STORE_KEY, country)
    }
    return (
      <Actions>
        <Action name="Sign out" onPress={() => logout()} />
        {getCountryStores()?.map(({ label, value }) => (
          <Action
            key={value}
            name={label}
            isChosen={value === countryStore}
            onPress={() => choose(value)}
          />
        ))}
      </Actions>
    )
  }),
)

const Actions = ({ children }: { children: ReactNode }) => (
  <View style={styles.actions}>{children}</View>
)

interface ActionProps {
  name: string
  isChosen?: boolean
  onPress: () => unknown
}

const Action = ({ name, isChosen, onPress }: ActionProps) => {
  const { primary, secondary } = useTheme().colors
  const ground = isChosen ? secondary : primary
  return (
    <Pressable
      aria-pressed={isChosen}
      onPress={() => void onPress()}
      role="button"
      style={[styles.action, { backgroundColor: ground }]}
    >
      <RegularText color={readableOn(ground)}>{name}</RegularText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  action: { borderRadius: 20, paddingHorizontal: 16, paddingVertical: 10 },
})
