import { View } from 'react-native'
import { challengeUtils, displayUtils } from '@/engine/utils'
import { formatNumber } from '@/engine/utils/numbers'
import type { ActivityTotals, ChallengeUnit } from '@/engine/utils/records'
import { useWording } from '@/state'
import { CartridgeObjective } from './cartridgeTexts'

interface CartridgeObjectiveLineProps {
  isInfiniteChallenge: boolean
  isOnFuture: boolean
  literalObjective: string
  successActivities?: ActivityTotals[]
  unit?: ChallengeUnit
}

/** Shows the objective or, for a challenge without one, the total of all participants. */
export const CartridgeObjectiveLine = ({
  isInfiniteChallenge,
  isOnFuture,
  literalObjective,
  successActivities,
  unit,
}: CartridgeObjectiveLineProps) => {
  const { t, locale, measurementSystem } = useWording()
  if (!isInfiniteChallenge && literalObjective) {
    return <CartridgeObjective>{literalObjective}</CartridgeObjective>
  }
  // Without this empty view, `space-between` would move the time label to the left end.
  if (!isInfiniteChallenge || isOnFuture || !unit) return <View />

  const totals = challengeUtils.formatSuccessActivities({
    activities: successActivities?.[0] ?? {},
  })
  const objective =
    unit === 'duration'
      ? t('ds-challenges.timeframe.remainingtime', { ...totals?.duration })
      : t(`ds-challenges.accumulate.${unit}`, {
          acc: formatNumber(readTotal(totals?.[unit]), { locale }),
        })
  return (
    <CartridgeObjective isInfiniteChallenge>
      {displayUtils.formatStringWithMeasurementSystem({ objective, measurementSystem, locale })}
    </CartridgeObjective>
  )
}

/** Returns 1234 for "1 234,99", since a cartridge has no room for decimals. */
const readTotal = (total: number | string | null | undefined) =>
  typeof total === 'string' ? parseInt(total.replace(/\s/g, ''), 10) : (total ?? 0)
