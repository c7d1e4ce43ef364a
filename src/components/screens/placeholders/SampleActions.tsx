import { useRoute } from '@react-navigation/native'
import { type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { storage } from '@/device/storage'
import { RegularText } from '@/shell/ui'
import {
  COUNTRY_STORE_KEY,
  getCountryStores,
  injectLogin,
  injectStore,
  type InputsOf,
} from '@/state'
import { textOn, useTheme } from '@/theme'

/** What development and test builds need until the screen is there: a way out, and to another country. */
export const SampleActions = () => {
  const { name } = useRoute()
  switch (name) {
    case ScreenNames.MORE_SETTINGS:
    case ScreenNames.MORE_STORE:
      return <Countries />
  }
}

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
      <RegularText color={textOn(ground)}>{name}</RegularText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  action: { borderRadius: 20, paddingHorizontal: 16, paddingVertical: 10 },
})
