import { useEffect } from 'react'
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { getAppName, getPlatform } from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { getEditionRecord, toEditionKey } from '@/platforms'
import { withAppContext } from '@/shell/contexts'
import { defineScreen } from '@/shell/navigation'
import { compose, initHealthKit, withI18n, type InputsOf } from '@/state'
import { MoreMenuRow } from '../menu/MoreMenuRow'
import { MorePage } from '../MorePage'

const wrap = compose(withAppContext, withI18n)

/** Asks for the permissions of the health store, and says where they can be changed later. */
const Screen = ({ hasHealthStepCount, hasHealthWorkouts, t }: InputsOf<typeof wrap>) => {
  useEffect(() => {
    void initHealthKit(hasHealthStepCount, hasHealthWorkouts)
  }, [hasHealthStepCount, hasHealthWorkouts])
  const appIcon = getEditionRecord(toEditionKey(getPlatform() ?? ''), 'Assets')?.appIcon as
    ImageSourcePropType | undefined
  return (
    <MorePage isGrey title={t('more.settings.iosHealth.title')}>
      <Image source={require('@/assets/img/onboarding/healthicon.png')} style={styles.logo} />
      <MoreMenuRow
        leftIcon={appIcon && <Image source={appIcon} style={styles.appIcon} />}
        rightComponent={<></>}
        subtitle={t('more.settings.iosHealth.subtitle')}
        title={getAppName()}
      />
    </MorePage>
  )
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: 100, marginVertical: 32, width: 100 },
  appIcon: { borderRadius: 5, height: 25, width: 25 },
})

export const IosHealthScreen = defineScreen(ScreenNames.MORE_IOS_HEALTH, wrap(Screen))
