import { useNavigation } from '@react-navigation/native'
import { ScreenNames } from '@/config/routes'
import type { Challenge } from '@/engine/utils/records'
import type { ScreenNavigation } from '@/shell/navigation'
import { isChallengeOf } from '@/state/challenge'
import { getPageParams } from '../useOpenChallenge'

/** Puts the challenge's page in the place of the screen. */
export const useBackToChallenge = (challenge: Challenge) => {
  const navigation = useNavigation<ScreenNavigation>()
  return () => {
    if (!navigation.isFocused()) return
    const beneath = navigation.getState().routes.at(-2)
    const { id } = (beneath?.params ?? {}) as { id?: string }
    // Else the page would lie over itself.
    if (beneath?.name === ScreenNames.CHALLENGE_DETAILS && isChallengeOf(challenge, id)) {
      return navigation.goBack()
    }
    navigation.replace(ScreenNames.CHALLENGE_DETAILS, getPageParams(challenge))
  }
}
