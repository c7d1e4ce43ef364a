import { takeFilesOut } from '../embeddedFiles'
import { formatNumber } from '../numbers'
import { round } from './distance'

/**
 * Rewrites the distances and step counts inside a text: numbers in the format of the member's
 * language, distances in the member's units. A text without any is returned unchanged.
 */
export function formatStringWithMeasurementSystem({
  objective,
  measurementSystem = 'metric',
  locale,
}: {
  objective: string | null | undefined
  measurementSystem?: string
  locale?: string
}): string {
  if (!objective) return ''
  let isMeasured = false
  const { text, putFilesBack } = takeFilesOut(objective)
  const rewritten = text
    .replaceAll('&egrave;', 'è')
    .replace(MEASURE, (_measure, number: string, words: string) => {
      isMeasured = true
      const word = (UNIT_WORD.exec(words)?.[0] ?? words).toLowerCase()
      const value = readNumber(number, word, locale)
      const imperial = measurementSystem === 'metric' ? undefined : IMPERIAL[word]
      return imperial
        ? `${formatNumber(round(value * imperial.factor), { locale })} ${imperial.word}`
        : `${formatNumber(value, { locale })} ${word}`
    })
  return isMeasured ? putFilesBack(rewritten) : objective
}

const KILOMETRE = { factor: 0.621371, word: 'mile' }
const KILOMETRES = { factor: 0.621371, word: 'miles' }
const IMPERIAL: Record<string, { factor: number; word: string } | undefined> = {
  km: { factor: 0.621371, word: 'mi' },
  kilometer: KILOMETRE,
  kilometers: KILOMETRES,
  kilometre: KILOMETRE,
  kilometres: KILOMETRES,
  kilomètre: KILOMETRE,
  kilomètres: KILOMETRES,
  m: { factor: 3.28084, word: 'ft' },
}

// Grouped thousands never begin inside a longer number, and never with a lone 0. They have a limit,
// since a long row of three-digit numbers would be read again from each of them.
const GROUPED = String.raw`(?<!\d[.,])(?!0[\s.,])\d{1,3}(?:[\s.,]\d{3}(?!\d)){1,3}(?:[.,]\d+)?`
const PLAIN = String.raw`\d+(?:[.,]\d+)?`
const WORDS =
  'km|kilomètres?|kilometres?|kilometers?|mètres?|meters?|m|passos|passis|pas|steps?|stappen|pașilor'
const MEASURE = new RegExp(
  String.raw`(?<!\d)(${GROUPED}|${PLAIN})\s{0,2}((?:${WORDS})+)(?=[.,*]*(?:\s|<|$))`,
  'gi',
)
const UNIT_WORD = /km|kilomètres?|kilometres?|kilometers?|m|pas|steps?|stappen|pașilor/i

function readNumber(text: string, word: string, locale?: string) {
  const decimalMark = findDecimalMark(text, word, locale)
  const [whole = '', fraction = ''] = decimalMark === -1 ? [text] : splitAt(text, decimalMark)
  return Number(`${whole.replace(/[\s.,]/g, '')}.${fraction}`)
}

const splitAt = (text: string, index: number) => [text.slice(0, index), text.slice(index + 1)]

/**
 * Returns the index of the decimal mark, or -1 if there is none. A comma or point can also group
 * thousands: organisers write "8,000 steps", "3.000 km" and "42,195 km".
 */
function findDecimalMark(text: string, word: string, locale?: string) {
  const marks = [...text.matchAll(/[\s.,]/g)]
  const last = marks.at(-1)
  if (!last || last[0].trim() === '') return -1

  const whole = text.slice(0, last.index)
  const fraction = text.slice(last.index + 1)
  const isGroup =
    fraction.length === 3 &&
    whole !== '0' &&
    marks.every(([mark]) => mark === last[0]) &&
    (marks.length > 1 ||
      (whole.length <= 3 &&
        (!word.startsWith('k') || fraction === '000' || last[0] === getGroupingMark(locale))))
  return isGroup ? -1 : last.index
}

/** Formats seven digits, since some languages do not group four. */
const getGroupingMark = (locale?: string) =>
  /[.,]/.exec(formatNumber(1_234_567, { locale, maximumFractionDigits: 0 }))?.[0]
