import { useRef, useState } from 'react'
import { Image, View, type DimensionValue } from 'react-native'
import { toImageSource } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useStayWhile } from '@/shell/navigation'
import {
  changeGroup,
  compose,
  createInjector,
  getClientDisplay,
  getStoreClientId,
  getUserSubTeam,
  injectJoinGroup,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { getThemeToken, makeStyles, Text, textOn, useRegisteredTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { GroupPicker } from '../parts/GroupPicker'
import { JoinButton } from '../parts/JoinButton'
import { LevelPickers } from '../parts/LevelPickers'
import { useJoinAttempt } from '../parts/useJoinAttempt'
import { getGroupPageGround, type GroupPage } from './groupPage'
import { useGroupChoice } from './useGroupChoice'

const injectMembership = createInjector({
  state: (state: RootState) => ({
    clientId: getStoreClientId(state),
    clientName: getClientDisplay(state)?.name,
    currentGroup: getUserSubTeam(state),
  }),
  actions: { moveTo: changeGroup },
})

const wrap = compose(injectMembership, injectJoinGroup, withI18n)

interface Props extends InputsOf<typeof wrap>, GroupPage {
  /** The member leaves the current group for the chosen one. */
  isChangeGroup?: boolean
  /** Called once the join is done, if the screen is still in front. */
  onJoined: () => void
}

const Form = ({
  clientId,
  clientName = '',
  currentGroup,
  headerImage,
  imageHeight = 240,
  isChangeGroup,
  joinGroup,
  moveTo,
  onJoined,
  subtitle,
  t,
  title,
}: Props) => {
  const theme = useRegisteredTheme()
  const styles = useStyles()
  // Keeps the old group: the reload after a change sets `currentGroup` while the form still shows.
  const [oldGroup] = useState(isChangeGroup ? currentGroup : undefined)
  const groupToLeave = useRef(oldGroup?._id)
  const { choose, groupToJoin, levels, parent, parents, pending, pickParent } =
    useGroupChoice(oldGroup)
  const { attempt, isBusy } = useJoinAttempt()
  useStayWhile(isBusy)

  const change = async (groupId: string) => {
    const outcome = await moveTo({ groupId, oldGroupId: groupToLeave.current })
    if (outcome === 'stranded') groupToLeave.current = undefined
    if (outcome !== 'changed') return false
    groupToLeave.current = groupId
    MixpanelService.track(mixpanelEvents.CHANGE_GROUP, {
      clientId,
      newGroupId: groupId,
      oldGroupId: oldGroup?._id,
      newParentGroupId: levels.length > 0 ? parent?._id : undefined,
      oldParentGroupId: oldGroup?.parent,
    })
    return true
  }

  const confirm = (groupId: string) =>
    attempt(async () => {
      const isDone = await (isChangeGroup ? change(groupId) : joinGroup({ groupId }))
      return isDone ? onJoined : undefined
    })

  const pickerColor = getThemeToken(theme, 'selectGroupScreen.pickerColor', theme.colors.white)
  return (
    <View style={styles.form}>
      {headerImage ? (
        <Image
          resizeMode="contain"
          source={toImageSource(headerImage)}
          style={{ height: imageHeight, width: '100%' }}
        />
      ) : null}
      <Text role="heading" style={styles.title}>
        {title && t(title)}
      </Text>
      <Text style={styles.subtitle}>{subtitle && t(subtitle, { clientName })}</Text>
      {parents && (
        <GroupPicker
          ground={pickerColor}
          groups={parents}
          isLabelFloating
          label={t('join-group.mainPicker.placeholder')}
          onChoose={pickParent}
          selected={parent?._id}
        />
      )}
      <LevelPickers areLabelsFloating ground={pickerColor} levels={levels} onChoose={choose} />
      {pending && (
        <LoadState hasFailed={pending.hasFailed} onRetry={pending.retry} style={styles.pending} />
      )}
      <JoinButton
        color={getThemeToken(theme, 'selectGroupScreen.buttonColor', theme.colors.primary)}
        isBusy={isBusy}
        isDisabled={!groupToJoin}
        onPress={() => groupToJoin && confirm(groupToJoin._id)}
        style={styles.button}
        title={t('global.button.confirm')}
      />
    </View>
  )
}

/** Picks a parent group and a group below it, and joins that. */
export const GroupSelectForm = wrap(Form)

const useStyles = makeStyles(theme => {
  const { colors, fontBody1, fontBold, fontColor } = theme
  const text = (token: string) =>
    ({
      color: textOn(getGroupPageGround(theme), getThemeToken(theme, token, fontColor.primary)),
      textAlign: 'center',
      width: '85%',
    }) as const
  return {
    form: {
      alignItems: 'center',
      gap: 16,
      paddingVertical: getThemeToken<DimensionValue>(theme, 'selectGroupScreen.verticalPadding', 0),
      width: '100%',
    },
    title: { ...fontBold, ...text('selectGroupScreen.titleColor'), fontSize: 18 },
    subtitle: { ...fontBody1, ...text('selectGroupScreen.subtitleColor') },
    pending: {
      backgroundColor: colors.white,
      borderRadius: 10,
      flexGrow: 0,
      padding: 10,
      width: '80%',
    },
    button: { height: 55, marginTop: 8 },
  }
})
