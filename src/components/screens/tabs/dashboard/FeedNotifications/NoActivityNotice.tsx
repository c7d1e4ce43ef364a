import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { CoinIcon } from '@/design-system/vek-rewards'
import { braskNoActivityAnimation, fennrowNoActivityAnimation } from '@/design-system/vek-ui'
import { VectorAnimation } from '@/device/VectorAnimation'
import type { VectorAnimationHandle, VectorAnimationSource } from '@/device/vectorAnimationTypes'
import { EditionIds, withAppContext, type NoActivitySettings, type Picture } from '@/shell/contexts'
import { compose, withI18n, type InputsOf } from '@/state'
import { useTheme, type ComponentTheme } from '@/theme'
import { withDashboardContext } from '../contextWrappers'
import { FeedNotificationCard, NoticePicture } from './FeedNotificationCard'

const wrap = compose(withAppContext, withDashboardContext, withI18n)

type Props = InputsOf<typeof wrap>

const Notice = ({ t, ...settings }: Props) => {
  const { animated, background, icon, radiusBackground, subtitle, title, visual } = getLook(
    settings,
    useTheme(),
  )
  const size = settings.isLottel ? 100 : 200
  return (
    <FeedNotificationCard
      animation={
        animated && visual ? (
          <LoopingAnimation source={visual as VectorAnimationSource} />
        ) : (
          <NoticePicture picture={visual as Picture} />
        )
      }
      circleBackground={background}
      icon={icon}
      radiusBackground={radiusBackground}
      subTitle={subtitle && t(subtitle)}
      title={title && t(title)}
      visualPlacement={0}
      visualSize={size}
      wrapperSize={size}
    />
  )
}

/** Says that a member's trackers are connected, but have not sent any activity yet. */
export const NoActivityNotice = wrap(Notice)

const LoopingAnimation = ({ source }: { source: VectorAnimationSource }) => {
  const player = useRef<VectorAnimationHandle>(null)
  // Starts the animation again when the tab is focused: phones stop it while another screen covers
  // the tab.
  useFocusEffect(useCallback(() => player.current?.play(), []))
  return <VectorAnimation autoPlay loop ref={player} source={source} />
}

const getLook = (
  { noActivityKeys, noWalkingKeys, platformContext: edition }: Omit<Props, 't'>,
  { colors, ...theme }: ComponentTheme,
): NoActivitySettings & { background: string } => {
  if (noActivityKeys) {
    return { ...noActivityKeys, background: theme.noActivityKeys?.circleBackground ?? colors.white }
  }
  const withCoins = {
    title: `${edition}.feed.notifications.noactivity.title`,
    subtitle: `${edition}.feed.notifications.noactivity.subtitle`,
    icon: <CoinIcon scale={1.2} />,
  }
  switch (edition) {
    case EditionIds.FENNROW:
      return {
        ...withCoins,
        animated: true,
        background: colors.grey20,
        visual: fennrowNoActivityAnimation,
      }
    case EditionIds.BRASK:
      return {
        ...withCoins,
        animated: true,
        background: colors.white,
        visual: braskNoActivityAnimation,
      }
    case EditionIds.LOTTEL:
      return {
        ...withCoins,
        background: colors.lottel,
        visual: require('./assets/lottelNoActivity.png'),
      }
    case EditionIds.MARVO:
      return {
        background: colors.grey20,
        title: 'feed.notifications.nowalking.title',
        subtitle: 'feed.notifications.nowalking.subtitle',
        visual: noWalkingKeys?.image,
      }
    default:
      return { background: colors.grey20 }
  }
}
