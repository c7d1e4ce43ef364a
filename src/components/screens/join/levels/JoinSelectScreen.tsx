import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { defineScreen, useGiveWay, type ScreenProps } from '@/shell/navigation'
import {
  compose,
  createInjector,
  getConnectedUser,
  getGroups,
  getRootGroup,
  getUser,
  userHasGroup,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { getRandomColor } from '@/utils/colors'
import { JoinButton } from '../parts/JoinButton'
import { useJoinStyles } from '../parts/joinStyles'
import { LevelPickers } from '../parts/LevelPickers'
import { useGroupLevels, type Level } from '../parts/useGroupLevels'
import { getStepAfterJoin } from './getStepAfterJoin'
import { JoinSelectHeader } from './JoinSelectHeader'

const injectCompany = createInjector({
  state: (state: RootState) => ({
    company: getRootGroup(state),
    hasGroup: userHasGroup(state),
    userId: getConnectedUser(state)._id,
  }),
  actions: { loadBelow: getGroups, reloadUser: getUser },
})

const wrap = compose(injectCompany, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.JOIN_SELECT>

/** A new member picks a group of the company, level by level. */
const Screen = ({ company, hasGroup, loadBelow, navigation, reloadUser, t, userId }: Props) => {
  const styles = useJoinStyles()
  const { choose, chosenGroup, levels } = useGroupLevels({
    labels: company.groupsLabel,
    firstGroups: company.children,
    loadBelow,
  })

  const hasChoice = !hasGroup && Boolean(company.children?.length)
  useGiveWay(!hasChoice, () => {
    if (!hasGroup && !company._id) return navigation.replace(ScreenNames.JOIN_ROOTGROUP)
    if (userId) void reloadUser(userId, { withLogout: false })
    navigation.replace(getStepAfterJoin(navigation))
  })

  const isAsking = useIsFocused() && hasChoice
  useEffect(() => {
    if (isAsking) MixpanelService.track(mixpanelEvents.GROUP_JOIN_ASKED)
  }, [company, isAsking])

  if (!hasChoice) return <ColoredPage />

  const pick = async (level: Level, id?: string) => {
    const group = await choose(level, id)
    if (!group || level.position === undefined) return
    const { GROUP_JOIN_SELECTED, SUB_GROUP_JOIN_SELECTED } = mixpanelEvents
    MixpanelService.track(level.position === 1 ? GROUP_JOIN_SELECTED : SUB_GROUP_JOIN_SELECTED, {
      [mixpanelParams.GROUP_NAME]: t(group.name),
    })
  }

  const validate = () => {
    const team = chosenGroup && { ...chosenGroup, randomColor: getRandomColor() }
    navigation.navigate(ScreenNames.JOIN_SELECT_CONFIRM, { team })
  }

  return (
    <ColoredPage contentStyle={styles.centred}>
      <JoinSelectHeader />
      <LevelPickers levels={levels} onChoose={pick} />
      <JoinButton
        isDisabled={!chosenGroup}
        onPress={validate}
        title={t('global.button.validate')}
      />
    </ColoredPage>
  )
}

export const JoinSelectScreen = defineScreen(ScreenNames.JOIN_SELECT, wrap(Screen))
