import dayjs, { type OpUnitType } from 'dayjs'
import 'dayjs/locale/de'
import 'dayjs/locale/en-gb'
import 'dayjs/locale/es'
import 'dayjs/locale/fr'
import 'dayjs/locale/it'
import 'dayjs/locale/ja'
import 'dayjs/locale/nl'
import 'dayjs/locale/pt'
import 'dayjs/locale/ro'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import calendar from 'dayjs/plugin/calendar'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import duration from 'dayjs/plugin/duration'
import isBetween from 'dayjs/plugin/isBetween'
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter'
import isSameOrBefore from 'dayjs/plugin/isSameOrBefore'
import isoWeek from 'dayjs/plugin/isoWeek'
import localeData from 'dayjs/plugin/localeData'
import localizedFormat from 'dayjs/plugin/localizedFormat'
import relativeTime from 'dayjs/plugin/relativeTime'
import updateLocale from 'dayjs/plugin/updateLocale'
import utc from 'dayjs/plugin/utc'

export type RelativeTimeOptions = {
  thresholds?: { l: string; r?: number; d?: OpUnitType }[]
  rounding?: (value: number) => number
}

/**
 * Options of dayjs's relative-time plugin, which keeps this object and reads it at every call.
 * Mutate it to change the texts: a second `extend` is ignored.
 */
export const relativeTimeOptions: RelativeTimeOptions = {}

dayjs.extend(utc)
dayjs.extend(duration)
dayjs.extend(relativeTime, relativeTimeOptions)
dayjs.extend(advancedFormat)
dayjs.extend(localizedFormat)
dayjs.extend(customParseFormat)
dayjs.extend(calendar)
dayjs.extend(updateLocale)
dayjs.extend(localeData)
dayjs.extend(isoWeek)
dayjs.extend(isBetween)
dayjs.extend(isSameOrAfter)
dayjs.extend(isSameOrBefore)

// The locales of dayjs have no texts for recent days.
const recentDays = {
  en: ['Today at', 'Yesterday at', 'Tomorrow at'],
  'en-gb': ['Today at', 'Yesterday at', 'Tomorrow at'],
  fr: ["Aujourd'hui à", 'Hier à', 'Demain à'],
  it: ['Oggi alle', 'Ieri alle', 'Domani alle'],
  es: ['hoy a las', 'ayer a las', 'mañana a las'],
  nl: ['vandaag om', 'gisteren om', 'morgen om'],
  pt: ['Hoje às', 'Ontem às', 'Amanhã às'],
  ro: ['azi la', 'ieri la', 'mâine la'],
  de: ['heute um', 'gestern um', 'morgen um'],
  ja: ['今日', '昨日', '明日'],
} satisfies Record<string, [today: string, yesterday: string, tomorrow: string]>

for (const [locale, [today, yesterday, tomorrow]] of Object.entries(recentDays)) {
  dayjs.updateLocale(locale, {
    calendar: {
      sameDay: `[${today}] LT`,
      lastDay: `[${yesterday}] LT`,
      nextDay: `[${tomorrow}] LT`,
      lastWeek: 'dddd LT',
      nextWeek: 'dddd LT',
      sameElse: 'dddd LT',
    },
  })
}

export { dayjs }
