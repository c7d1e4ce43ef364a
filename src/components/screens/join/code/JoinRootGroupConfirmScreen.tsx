import { useState } from 'react'
import { Image, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { withLoginContext } from '@/shell/contexts'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import {
  areTabsOpen,
  defineScreen,
  returnToOnboarding,
  returnToTabs,
  treeHolds,
  useGiveWay,
  useStayWhile,
  type ScreenKey,
  type ScreenProps,
} from '@/shell/navigation'
import { useWebLogin } from '@/shell/webPages'
import {
  compose,
  createInjector,
  getConnectedUser,
  getGroups,
  injectGroupRegistrationInfos,
  injectJoinGroup,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { constColors, Text } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { migrateTeamDisplay } from '@/utils/groups'
import { JoinButton } from '../parts/JoinButton'
import { useJoinStyles } from '../parts/joinStyles'
import { useJoinAttempt } from '../parts/useJoinAttempt'
import { PausedExperience } from './PausedExperience'

const injectCompanyGroups = createInjector({
  state: (state: RootState) => ({ isSignedIn: Boolean(getConnectedUser(state)._id) }),
  actions: { getGroups },
})

const wrap = compose(
  injectCompanyGroups,
  injectJoinGroup,
  injectGroupRegistrationInfos,
  withI18n,
  withLoginContext,
)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.JOIN_ROOTGROUP_CONFIRM>

/** Asks the member to confirm the company that the code belongs to. */
const Screen = ({
  code,
  getGroups: lookUp,
  isSignedIn,
  joinGroup,
  navigation,
  registeredGroup: company,
  skipSubGroupSelection,
  t,
}: Props) => {
  const styles = useJoinStyles()
  const openWebLogin = useWebLogin()
  const { attempt, isBusy } = useJoinAttempt()
  const [isSaving, setIsSaving] = useState(false)
  const isKept = useStayWhile(isSaving)
  const [isPauseShown, setIsPauseShown] = useState(false)
  const groupId = code ? company._id : undefined
  const backToCode = () => navigation.popTo(ScreenNames.JOIN_ROOTGROUP, undefined, { merge: true })
  useGiveWay(!groupId, backToCode)

  if (!groupId) return <ColoredPage />
  if (isPauseShown) return <PausedExperience onClose={backToCode} />

  const refuse = () => {
    track({ [mixpanelParams.CONFIRMED]: 'false' })
    backToCode()
  }

  const showPause = () =>
    navigation.getState().routeNames.includes(ScreenNames.PAUSED_EXPERIENCE)
      ? navigation.replace(ScreenNames.PAUSED_EXPERIENCE)
      : setIsPauseShown(true)

  const goOn = ({ hasJoined }: { hasJoined: boolean }) => {
    if (areTabsOpen(navigation)) {
      return returnToTabs(navigation, hasJoined ? undefined : ScreenNames.ONBOARDING_TEAM)
    }
    const skipsLevels = skipSubGroupSelection || !hasStep('JoinSelectScreen')
    returnToOnboarding(
      navigation,
      skipsLevels && hasStep('ChangeUserSettingsFormScreen')
        ? ScreenNames.ONBOARDING_CHANGE_USER_SETTINGS_FORM
        : ScreenNames.JOIN_SELECT,
    )
  }

  const enter = async () => {
    const groups = skipSubGroupSelection ? [] : await lookUp({ code })
    if (!groups) return undefined
    // Leaving the screen withdraws the confirmation, so the company is not joined.
    if (groups.length > 0 || !navigation.isFocused()) return () => goOn({ hasJoined: false })
    setIsSaving(true)
    const member = await joinGroup({ groupId })
    setIsSaving(false)
    return member && (() => goOn({ hasJoined: true }))
  }

  const confirm = () => {
    track({ [mixpanelParams.CONFIRMED]: 'true', [mixpanelParams.CODE]: code })
    if (company.isDeleted) showPause()
    else if (isSignedIn) void attempt(enter)
    else openWebLogin({ destination: 'signup', enterpriseGroupId: groupId })
  }

  const { logo } = migrateTeamDisplay(company)
  return (
    <ColoredPage contentStyle={styles.centred}>
      {logo ? <Image source={{ uri: logo }} style={[styles.disc, logoFrame]} /> : null}
      <Text role="heading" style={styles.title}>
        {t('marvo.join.group.confirm', { group: company.name ?? '' })}
      </Text>
      <View style={styles.choices}>
        <JoinButton
          isDisabled={isKept}
          isPlain
          onPress={refuse}
          style={styles.choice}
          title={t('global.button.no')}
        />
        <JoinButton
          isBusy={isBusy}
          onPress={confirm}
          style={styles.choice}
          title={t('global.button.yes')}
        />
      </View>
    </ColoredPage>
  )
}

const track = (answer: Record<string, string | undefined>) =>
  MixpanelService.track(mixpanelEvents.COMPANY_CODE_CONFIRMED, answer)

const hasStep = (screen: ScreenKey) => treeHolds('ONBOARDING', screen)

const logoFrame = { backgroundColor: constColors.constWhite, borderWidth: 5 }

export const JoinRootGroupConfirmScreen = defineScreen(
  ScreenNames.JOIN_ROOTGROUP_CONFIRM,
  wrap(Screen),
)
