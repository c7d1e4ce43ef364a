import { formatNumber } from '@/engine/utils/numbers'

// Largest first. The counter is in French in every language.
const words = [
  { size: 1e9, one: 'milliard', several: 'milliards' },
  { size: 1e6, one: 'million', several: 'millions' },
  { size: 1e3, one: 'mille', several: 'mille' },
]

export const formatFrench = (value: number) => formatNumber(value, { locale: 'fr' })

/** "+ 2 millions" for large totals, and the plain number for others. */
export const formatGlobalPoints = (points: number) => {
  const word = points >= 1e4 && points < 1e12 && words.find(({ size }) => points >= size)
  if (!word) return formatFrench(points)
  const count = Math.floor(points / word.size)
  return `+ ${count} ${count < 2 ? word.one : word.several}`
}
