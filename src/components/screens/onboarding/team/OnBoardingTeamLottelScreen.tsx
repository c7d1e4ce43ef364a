import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import type { Group } from '@/engine/utils/records'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { defineScreen, returnToTabs, type ScreenProps } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { KeyboardRoom, ScreenContainer } from '@/shell/ui'
import { compose, injectJoinGroup, injectValidateTeam, type Colored, type InputsOf } from '@/state'
import { VALIDATE_CODE_KO, VALIDATE_TEAM_ERROR } from '@/state/groups/actionTypes'
import type { Licensee } from '@/state/groups/federation'
import { withStyles, withTheme } from '@/theme'
import { useJoinAttempt } from '../../join'
import { OnBoardingTeamJoinConfirm } from './OnBoardingTeamJoinConfirm'
import { OnBoardingTeamJoinError, type LicenceError } from './OnBoardingTeamJoinError'
import { OnBoardingTeamJoinForm } from './OnBoardingTeamJoinForm'

const wrap = compose(injectValidateTeam, injectJoinGroup, withStyles(getStyles), withTheme)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.ONBOARDING_TEAM_LOTTEL>

interface Lookup {
  loading?: boolean
  error?: LicenceError
  team?: Colored<Group>
}

const initialState: Lookup = {}

/** Finds the member's club by the federation's licence, and joins it. */
const Screen = ({ joinGroup, navigation, styles, theme: { colors }, validateLicense }: Props) => {
  useStatusBarGround(colors.primary)
  const [{ error, loading, team }, setLookup] = useState(initialState)
  const { attempt, isBusy } = useJoinAttempt()
  const resetState = () => setLookup(initialState)

  const confirm = async (licensee: Licensee) => {
    setLookup({ loading: true })
    try {
      const outcome = await validateLicense(licensee)
      if (outcome?.group) setLookup({ team: outcome.group })
      else
        setLookup({
          error: outcome?.type === VALIDATE_CODE_KO ? VALIDATE_CODE_KO : VALIDATE_TEAM_ERROR,
        })
    } catch (failure) {
      console.warn('ERROR confirm', failure)
      setLookup({ error: VALIDATE_TEAM_ERROR })
    }
  }
  const join = (groupId: string) =>
    attempt(
      async () =>
        (await joinGroup({ groupId })) &&
        (() => returnToTabs(navigation, ScreenNames.GENERAL_LEADERBOARD)),
    )

  const getView = () => {
    if (loading) return <LoadingIndicator color={colors.constWhite} isLoading size="large" />
    if (team)
      return (
        <OnBoardingTeamJoinConfirm
          isJoining={isBusy}
          join={() => join(team._id)}
          resetState={resetState}
          team={team}
        />
      )
    if (error) return <OnBoardingTeamJoinError error={error} resetState={resetState} />
    return <OnBoardingTeamJoinForm confirm={confirm} />
  }
  return (
    <LinearGradient colors={[colors.primary, colors.secondary]} style={styles.fill}>
      <ScreenContainer style={styles.clear}>
        <KeyboardRoom enabled={isIOS} style={styles.fill}>
          <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
            {getView()}
          </ScrollView>
        </KeyboardRoom>
      </ScreenContainer>
    </LinearGradient>
  )
}

export const OnBoardingTeamLottelScreen = defineScreen(
  ScreenNames.ONBOARDING_TEAM_LOTTEL,
  wrap(Screen),
)

function getStyles() {
  return {
    fill: { flex: 1 },
    clear: { backgroundColor: 'transparent' },
    page: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  } as const
}
