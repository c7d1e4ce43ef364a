import { View } from 'react-native'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { defineScreen } from '@/shell/navigation'
import { compose, injectClient, injectUser, withI18n, type InputsOf } from '@/state'
import { useTheme } from '@/theme'
import { SelectionCircle, UnitsIcon } from '../drawings/icons'
import { MoreMenuRow } from '../menu/MoreMenuRow'
import { MorePage } from '../MorePage'

const wrap = compose(injectClient, injectUser, withI18n)

const Screen = ({
  availableSupportedMeasurementSystems: offered,
  t,
  updateUserSettings,
  userMeasurementSystem: current,
}: InputsOf<typeof wrap>) => {
  const { colors, settingsIconColors } = useTheme()
  return (
    <MorePage contentStyle={isIOS && { paddingTop: 10 }} isGrey title={t('more.unities.title')}>
      <View role="radiogroup">
        {offered?.map(measurement => (
          <MoreMenuRow
            key={measurement}
            isChosen={measurement === current}
            leftIcon={<UnitsIcon color={settingsIconColors.unities} />}
            onPress={() => updateUserSettings({ measurement })}
            rightComponent={
              measurement === current ? <SelectionCircle color={colors.primary} /> : <></>
            }
            title={t(`more.unities.${measurement}`)}
          />
        ))}
      </View>
    </MorePage>
  )
}

export const UnitiesScreen = defineScreen(ScreenNames.MORE_UNITIES, wrap(Screen))
