import { useState, type ReactNode } from 'react'
import { Keyboard, Pressable, ScrollView, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import type { Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { useWebLogin } from '@/shell/webPages'
import { getDistinctId } from '@/state'
import { makeStyles, Text, useRegisteredTheme } from '@/theme'
import { JoinButton } from '../parts/JoinButton'
import { JoinField } from '../parts/JoinField'
import { JoinScreenTitle } from '../parts/JoinScreenTitle'
import { getEntryGround } from '../parts/joinStyles'
import { EnterpriseSearch, type SearchInputProps, type SearchItemProps } from './EnterpriseSearch'

/** Members with an account find their company by its name here, and log in on the web. */
const Screen = ({ navigation }: ScreenProps<typeof ScreenNames.SELECT_ENTERPRISE>) => {
  const styles = useStyles()
  const ground = getEntryGround(useRegisteredTheme())
  const t = useTranslation()
  const distinctId = useSelector(getDistinctId)
  const openWebLogin = useWebLogin()
  const [company, setCompany] = useState<Group>()

  const select = (picked?: Group) => {
    setCompany(picked)
    if (picked) Keyboard.dismiss()
  }

  const validate = () => {
    if (company?.isDeleted) navigation.navigate(ScreenNames.PAUSED_EXPERIENCE)
    else openWebLogin({ destination: 'login', distinctId, enterpriseGroupId: company?._id })
  }

  return (
    <ColoredPage ground={ground}>
      <JoinScreenTitle title={t('signin.code.content')} />
      <View style={styles.search}>
        <EnterpriseSearch
          inputComponent={SearchInput}
          itemComponent={Company}
          onSelectItem={select}
          resultsComponent={Companies}
        />
      </View>
      <JoinButton isDisabled={!company} onPress={validate} title={t('global.button.validate')} />
    </ColoredPage>
  )
}

const SearchInput = ({ onChangeText, value }: SearchInputProps) => {
  const t = useTranslation()
  return (
    <JoinField onChange={onChangeText} placeholder={t('signin.code.placeholder')} value={value} />
  )
}

const Companies = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled style={useStyles().list}>
    {children}
  </ScrollView>
)

const Company = ({ name, onPress }: SearchItemProps) => {
  const styles = useStyles()
  return (
    <Pressable onPress={onPress} role="button" style={styles.row}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  )
}

const useStyles = makeStyles(({ colors, fontBody1, fontColor }) => ({
  search: { flexGrow: 1, width: '80%' },
  // This height cuts a row in half, which shows that the list scrolls.
  list: {
    backgroundColor: colors.white,
    borderRadius: 8,
    flexGrow: 0,
    marginTop: 2,
    maxHeight: 154,
  },
  row: {
    borderColor: colors.grey20,
    borderTopWidth: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
  },
  name: { ...fontBody1, color: fontColor.primary },
}))

export const SelectEnterpriseScreen = defineScreen(ScreenNames.SELECT_ENTERPRISE, Screen)
