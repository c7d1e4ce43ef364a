import { useNavigation } from '@react-navigation/native'
import { ScreenNames } from '@/config/routes'
import type { Challenge } from '@/engine/utils/records'
import type { ScreenNavigation } from '@/shell/navigation'
import { isChallengeOf } from '@/state/challenge'
import { getPageParams } from '../useOpenChallenge'

/** Returns a function that replaces the current screen with the challenge's page. */
export const useBackToChallenge = (challenge: Challenge) => {
  const navigation = useNavigation<ScreenNavigation>()
  return () => {
    if (!navigation.isFocused()) return
    const beneath = navigation.getState().routes.at(-2)
    const { id } = (beneath?.params ?? {}) as { id?: string }
    // Otherwise the page would lie on top of a second copy of itself.
    if (beneath?.name === ScreenNames.CHALLENGE_DETAILS && isChallengeOf(challenge, id)) {
      return navigation.goBack()
    }
    navigation.replace(ScreenNames.CHALLENGE_DETAILS, getPageParams(challenge))
  }
}
