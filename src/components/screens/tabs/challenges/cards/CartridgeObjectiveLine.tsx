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

/** What is to be done, or what all have collected where there is no objective. */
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
  // Keeps the time line at the right end.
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

/** "1 234,99" counts 1234: a cartridge has no room for decimals. */
const readTotal = (total: number | string | null | undefined) =>
  typeof total === 'string' ? parseInt(total.replace(/\s/g, ''), 10) : (total ?? 0)
