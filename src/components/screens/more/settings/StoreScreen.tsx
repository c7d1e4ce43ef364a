import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { ChoiceList } from '@/device/ChoiceList'
import { storage } from '@/device/storage'
import { waitForMembershipSaves } from '@/engine/api'
import { LeftArrow } from '@/icons'
import { defineScreen } from '@/shell/navigation'
import { RegularBoldTitle, RegularText } from '@/shell/ui'
import {
  compose,
  COUNTRY_STORE_KEY,
  createInjector,
  getCountryStores,
  injectStore,
  withI18n,
  type InputsOf,
} from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { MorePage } from '../MorePage'
import { showError } from '../outcomes'

const wrap = compose(injectStore, createInjector({ actions: { showError } }), withI18n)

/** Each country has a client of its own, so changing it signs the member out. */
const Screen = ({
  countryStore,
  showError: tellFailure,
  t,
  updateStore,
}: InputsOf<typeof wrap>) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const { height } = useWindowDimensions()
  const [selected, setSelected] = useState(countryStore ?? '')
  const [isBusy, setIsBusy] = useState(false)
  const countries = getCountryStores() ?? []

  const validate = async () => {
    setIsBusy(true)
    await waitForMembershipSaves()
    if (await updateStore(selected)) {
      await storage
        .setItem(COUNTRY_STORE_KEY, selected)
        .catch(error => console.warn('Error saving country', error))
    } else {
      setIsBusy(false)
      tellFailure()
    }
  }
  return (
    <MorePage
      contentStyle={[styles.content, { paddingTop: height / 4 }]}
      title={t('more.settings.countrystore')}
    >
      <RegularBoldTitle>{t('multistore.title')}</RegularBoldTitle>
      <RegularText style={styles.subtitle}>{t('multistore.subTitle')}</RegularText>
      <View style={styles.field}>
        <RegularText size={16} style={styles.country}>
          {countries.find(({ value }) => value === selected)?.label}
        </RegularText>
        <LeftArrow color={fontColor.secondary} style={styles.arrow} />
        <ChoiceList
          aria-label={t('more.settings.countrystore')}
          choices={countries}
          colors={{
            ground: colors.white,
            text: fontColor.primary,
            done: colors.primaryText,
          }}
          disabled={isBusy || !countries.length}
          doneText={t('global.button.ok')}
          onChange={setSelected}
          value={selected}
        />
      </View>
      <VekButton
        backgroundColorDisabled={colors.disabledTab}
        buttonStyle={styles.button}
        disabled={selected === countryStore}
        loading={isBusy}
        onPress={validate}
        title={t('global.button.validate').toUpperCase()}
        type="round"
      />
    </MorePage>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  content: { gap: 16, padding: 24 },
  subtitle: { lineHeight: 20, textAlign: 'center' },
  field: {
    alignItems: 'center',
    borderColor: colors.grey60,
    borderRadius: 8,
    borderWidth: 1,
    flexDirection: 'row',
    minHeight: 40,
    paddingHorizontal: 12,
  },
  country: { flex: 1 },
  arrow: { transform: [{ rotate: '-90deg' }] },
  button: { alignSelf: 'center', height: 50, marginTop: 8, width: 200 },
}))

export const StoreScreen = defineScreen(ScreenNames.MORE_STORE, wrap(Screen))
