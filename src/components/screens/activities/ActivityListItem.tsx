import { memo, useContext, useMemo } from 'react'
import { FeedCartridge } from '@/design-system/vek-ui'
import { getContextIcon } from '@/design-system/vek-ui/feed'
import { getActivityDescription } from '@/engine/utils/activity'
import { getFormattedDuration } from '@/engine/utils/durations'
import { AppContext } from '@/shell/contexts'
import { PointsIcon } from '@/shell/kit/PointsIcon/PointsIcon'
import { BoldText } from '@/shell/ui'
import { useWording } from '@/state'
import { useTheme } from '@/theme'
import type { FormattedFeedItem } from '@/utils/feed'
import { ActivityPointsAndCoins } from './ActivityPointsAndCoins'
import { useAreCoinsDisplayed } from './useAreCoinsDisplayed'

export type ActivityItem = FormattedFeedItem<'activity'>

interface ActivityListItemProps {
  activity: ActivityItem
  onPressItem?: (activity: ActivityItem) => void
  /** Shows the time that the activity took in place of its points. */
  isRaceChallenge?: boolean
}

export const ActivityListItem = memo(function ActivityListItem({
  activity,
  onPressItem,
  isRaceChallenge,
}: ActivityListItemProps) {
  const { colors, platformGradient } = useTheme()
  const { contextIcons, hasPointsFeature = true } = useContext(AppContext) ?? {}
  const withCoins = useAreCoinsDisplayed(activity.date)
  const wording = useWording()
  const { gradient, isValid, points, rawDuration, type: title = '' } = activity.formatedPayload
  const type = title.toLowerCase()
  const EditionIcon = useMemo(() => {
    const icon = getContextIcon({ contextIcons, type, isValid })
    return icon && (() => icon)
  }, [contextIcons, isValid, type])

  const result =
    isRaceChallenge && rawDuration ? (
      <BoldText>{getFormattedDuration({ duration: rawDuration, unneededStart: '' })}</BoldText>
    ) : hasPointsFeature ? (
      <ActivityPointsAndCoins
        isValid={isValid}
        pointsIcon={<PointsIcon color={colors.primary} />}
        pointsValue={points}
        withCoins={withCoins}
      />
    ) : null
  return (
    <FeedCartridge
      customActivityIcon={EditionIcon}
      gradient={gradient ?? platformGradient}
      isValid={isValid}
      itemsRight={[result]}
      onClick={onPressItem && (() => onPressItem(activity))}
      text={getActivityDescription(wording)({ activity: activity.payload })}
      title={title}
      type={type}
      wrapperWithPadding={false}
    />
  )
})
