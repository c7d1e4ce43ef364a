import { formatDistanceWithMeasurementSystem } from '@/engine/utils/display/distance'
import { formatNumber } from '@/engine/utils/numbers'
import { numberFormat } from '@/engine/utils/challenge/distance'
import type { CardRecord } from './cardRecord'

/** Returns the translation key for what a challenge has collected, and the value for it. */
export const getAccumulation = (unit: string, card: CardRecord<'challenge'>) => {
  const { appLanguage, userMeasurementSystem: measurementSystem = 'metric' } = card
  const [activities] = [card.calculationState?.successActivities].flat()
  const totals: Record<string, unknown> = {
    ...card.formatSuccessActivities({ activities: activities ?? {} }),
  }
  const total = totals[unit] ?? 0
  const key = `ds-challenges.accumulate.${unit}_feed`
  const measuredKey = `${key}_${measurementSystem}`

  if (unit === 'distance') {
    // The total is a text such as "1 234,56". Its decimals are dropped.
    const kilometres = parseInt(String(total).replace(/\s/g, ''), 10)
    const distance = formatDistanceWithMeasurementSystem({
      distance: kilometres * 1000,
      measurementSystem,
    })
    return { key: measuredKey, acc: formatNumber(distance, { locale: appLanguage }) }
  }
  if (unit === 'duration') {
    // i18next treats a 0 inside an object as a missing value, so the numbers are passed as text.
    const parts = Object.entries(total).map(([name, count]) => [name, String(count)])
    return { key, acc: Object.fromEntries(parts) as object }
  }
  if (unit !== 'climb' && unit !== 'descent') return { key, acc: total }
  const acc = numberFormat(Number(total), { lang: appLanguage })
  return { key: unit === 'climb' ? measuredKey : key, acc }
}
