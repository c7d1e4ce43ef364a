import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import {
  compose,
  injectGroupRegistrationInfos,
  injectLogin,
  injectValidateTeam,
  withI18n,
  type InputsOf,
} from '@/state'
import { useRegisteredTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { goBackToLanding } from '../parts/goBackToLanding'
import { JoinButton } from '../parts/JoinButton'
import { JoinField } from '../parts/JoinField'
import { JoinScreenTitle } from '../parts/JoinScreenTitle'
import { getEntryGround, useJoinStyles } from '../parts/joinStyles'

const wrap = compose(injectLogin, injectValidateTeam, injectGroupRegistrationInfos, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.JOIN_ROOTGROUP>

/** Asks for the company's code. */
const Screen = ({
  logout,
  navigation,
  route,
  saveGroupRegistrationInfos,
  t,
  validateCode,
}: Props) => {
  const styles = useJoinStyles()
  const ground = getEntryGround(useRegisteredTheme())
  const [code, setCode] = useState('')
  const [isBusy, setIsBusy] = useState(false)
  useEffect(() => {
    MixpanelService.track(mixpanelEvents.COMPANY_CODE_ASKED)
  }, [])

  const validate = async () => {
    if (!code || isBusy) return
    setIsBusy(true)
    try {
      const company = (await validateCode(code))?.group
      if (company) saveGroupRegistrationInfos({ isSignup: true, code })
      if (!navigation.isFocused()) return
      const { signup = false } = readParams(route, { signup: 'flag' })
      if (company) navigation.navigate(ScreenNames.JOIN_ROOTGROUP_CONFIRM)
      else navigation.navigate(ScreenNames.JOIN_ROOTGROUP_ERROR, { signup })
    } catch (error) {
      console.error('Error confirm corporate code', error)
    } finally {
      setIsBusy(false)
    }
  }

  const leave = async () => {
    try {
      await logout()
      // For a signed-in member, the sign-out itself replaces this screen.
      if (navigation.isFocused()) goBackToLanding(navigation)
    } catch (error) {
      console.error('Error logging out', error)
    }
  }

  return (
    <ColoredPage ground={ground}>
      <JoinScreenTitle onCustomBackPressed={leave} title={t('marvo.welcome.title')} />
      <View style={styles.column}>
        <JoinField
          onChange={setCode}
          onSubmitEditing={() => void validate()}
          placeholder={t('marvo.join.group.code')}
          value={code}
        />
      </View>
      {code !== '' && (
        <JoinButton isBusy={isBusy} onPress={validate} title={t('global.button.validate')} />
      )}
    </ColoredPage>
  )
}

export const JoinRootGroupScreen = defineScreen(ScreenNames.JOIN_ROOTGROUP, wrap(Screen))
