import { useState } from 'react'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import {
  areTabsOpen,
  defineScreen,
  getNextScreenFromState,
  layTabsBeneath,
  readParams,
  returnToTabs,
  useGiveWay,
  useOpenScreen,
  type ScreenProps,
} from '@/shell/navigation'
import { compose, useQelStore, userHasGroup, withI18n, type InputsOf } from '@/state'
import { useRegisteredTheme } from '@/theme'
import { BackButton } from '../parts/BackButton'
import { getGroupPageGround, type GroupPage } from './groupPage'
import { GroupSelectForm } from './GroupSelectForm'

const wrap = compose(withOnboardingContext, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.ONBOARDING_SELECT_GROUP>

/** The first choice of a group, as a step of the onboarding or before a screen that needs a group. */
const Screen = ({ navigation, route, selectTeam, t }: Props) => {
  const theme = useRegisteredTheme()
  const openScreen = useOpenScreen()
  const store = useQelStore()
  const [hadGroup] = useState(() => userHasGroup(store.getState()))
  const { navigateFrom, nextScreen } = readParams(route, {
    navigateFrom: 'text',
    nextScreen: 'text',
  })

  const leaveFor = (screen?: ScreenName) => {
    if (!navigation.isFocused()) return
    returnToTabs(navigation)
    if (screen && screen !== route.name) openScreen(screen)
  }

  const goOn = () => {
    if (areTabsOpen(navigation)) return leaveFor(nextScreen)
    const state = navigation.getState()
    const isStep = nextScreen && nextScreen !== route.name && state.routeNames.includes(nextScreen)
    const step = isStep ? nextScreen : getNextScreenFromState(state, route.name)
    if (step) navigation.replace(step as ScreenName)
  }
  useGiveWay(hadGroup, goOn)
  const isOverTabs = areTabsOpen(navigation)
  useGiveWay(isOverTabs && !hadGroup, () => layTabsBeneath(navigation))

  const ground = getGroupPageGround(theme)
  if (hadGroup) return <ColoredPage ground={ground} />

  const { withTopBar, ...page } = (selectTeam ?? {}) as GroupPage
  const goBack = isOverTabs ? () => leaveFor(navigateFrom) : undefined
  const topBar = withTopBar ? (
    <ScreenHeader
      backAction={goBack}
      buttonColor={theme.colors.grey80}
      fillOpacity={0.5}
      title={t('ds-leaderboard.title')}
      withBack={isOverTabs || navigation.canGoBack()}
    />
  ) : (
    goBack && <BackButton ground={ground} onPress={goBack} />
  )
  return (
    <ColoredPage contentStyle={{ paddingTop: 24 }} ground={ground} header={topBar}>
      <GroupSelectForm {...page} onJoined={goOn} />
    </ColoredPage>
  )
}

export const SelectGroupScreen = defineScreen(ScreenNames.ONBOARDING_SELECT_GROUP, wrap(Screen))
