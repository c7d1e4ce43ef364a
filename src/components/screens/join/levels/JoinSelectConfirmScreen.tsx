import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import {
  defineScreen,
  readParams,
  useGiveWay,
  useStayWhile,
  type ScreenProps,
} from '@/shell/navigation'
import { compose, injectJoinGroup, withI18n, type InputsOf } from '@/state'
import { makeStyles, readableOn, Text } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { BackButton } from '../parts/BackButton'
import { JoinButton } from '../parts/JoinButton'
import { useJoinStyles } from '../parts/joinStyles'
import { useJoinAttempt } from '../parts/useJoinAttempt'
import { getStepAfterJoin } from './getStepAfterJoin'

const wrap = compose(injectJoinGroup, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.JOIN_SELECT_CONFIRM>

/** Shows the chosen group once more, and joins it. */
const Screen = ({ joinGroup, navigation, route, t }: Props) => {
  const styles = useJoinStyles()
  const { initial } = useStyles()
  const { attempt, isBusy } = useJoinAttempt()
  const isKept = useStayWhile(isBusy)
  const { team } = readParams(route, { team: 'record' })
  const backToLevels = () => navigation.popTo(ScreenNames.JOIN_SELECT)
  useGiveWay(!team?._id, backToLevels)
  if (!team?._id) return <ColoredPage />

  const { _id: groupId, randomColor = 'transparent' } = team
  const name = team.name ?? ''
  const track = (isConfirmed: boolean) =>
    MixpanelService.track(mixpanelEvents.GROUP_JOIN_CONFIRMED, {
      [mixpanelParams.CONFIRMED]: String(isConfirmed),
      [mixpanelParams.GROUP_NAME]: name,
    })

  const modify = () => {
    track(false)
    backToLevels()
  }

  // Replaces both screens of the choice, since going back must not lead to a second join.
  const goOn = () => navigation.reset({ routes: [{ name: getStepAfterJoin(navigation) }] })

  const confirm = () =>
    attempt(async () => {
      track(true)
      return (await joinGroup({ groupId, reset: true })) && goOn
    })

  return (
    <ColoredPage contentStyle={styles.centred} header={<BackButton onPress={modify} />}>
      <View aria-hidden style={[styles.disc, { backgroundColor: randomColor, borderWidth: 10 }]}>
        <Text allowFontScaling={false} style={[initial, { color: readableOn(randomColor) }]}>
          {[...name][0]}
        </Text>
      </View>
      <Text role="heading" style={styles.title}>
        {t('marvo.join.team.confirm', { team: name })}
      </Text>
      <View style={styles.choices}>
        <JoinButton
          isDisabled={isKept}
          isPlain
          onPress={modify}
          style={styles.choice}
          title={t('global.button.modify')}
        />
        <JoinButton
          isBusy={isBusy}
          onPress={confirm}
          style={styles.choice}
          title={t('global.button.confirm')}
        />
      </View>
    </ColoredPage>
  )
}

const useStyles = makeStyles(({ fontBold }) => ({ initial: { ...fontBold, fontSize: 60 } }))

export const JoinSelectConfirmScreen = defineScreen(ScreenNames.JOIN_SELECT_CONFIRM, wrap(Screen))
