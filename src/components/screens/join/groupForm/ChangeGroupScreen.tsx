import { ScreenNames } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import {
  areTabsOpen,
  defineScreen,
  restartTabs,
  returnToOnboarding,
  returnToTabs,
  type ScreenProps,
} from '@/shell/navigation'
import { compose, type InputsOf } from '@/state'
import { useRegisteredTheme } from '@/theme'
import { BackButton } from '../parts/BackButton'
import { getGroupPageGround, type GroupPage } from './groupPage'
import { GroupSelectForm } from './GroupSelectForm'

const wrap = compose(withOnboardingContext)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.CHANGE_GROUP>

const Screen = ({ changeGroup, navigation }: Props) => {
  const ground = getGroupPageGround(useRegisteredTheme())
  // A link can open this screen during the onboarding, when there are no tabs to return to.
  const leave = (showTabs: typeof restartTabs) =>
    areTabsOpen(navigation) ? showTabs(navigation) : returnToOnboarding(navigation)
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : leave(returnToTabs))
  return (
    <ColoredPage ground={ground} header={<BackButton ground={ground} onPress={goBack} />}>
      <GroupSelectForm
        {...(changeGroup as GroupPage)}
        isChangeGroup
        onJoined={() => leave(restartTabs)}
      />
    </ColoredPage>
  )
}

export const ChangeGroupScreen = defineScreen(ScreenNames.CHANGE_GROUP, wrap(Screen))
