import { useSelector } from 'react-redux'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { useGiveWay } from '@/shell/navigation'
import { getClientMetadata, type RootState } from '@/state'
import { useOnboardingStep } from '../useOnboardingStep'

/** A stored e-mail address has passed the check, so the next step replaces both screens that check it. */
export const useCheckedAddress = (to: ScreenName | undefined) => {
  const goOn = useOnboardingStep()
  const hasPassed = useSelector((state: RootState) => Boolean(getClientMetadata(state)?.email))
  useGiveWay(hasPassed, () =>
    goOn({ to, replace: true, alsoReplace: ScreenNames.ONBOARDING_USER_TYPE_CHECKING }),
  )
  return { goOn, hasPassed }
}
