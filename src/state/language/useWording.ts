import { useSelector } from 'react-redux'
import { getAppLanguage, useTranslation } from '@/i18n'
import { getUserMeasurementSystem } from '../users/selectors'

/** Returns the language for formatting dates, numbers and prices. */
export const useLocale = () => useSelector(getAppLanguage) ?? undefined

/** Returns what is needed to write figures in the member's language and units. */
export const useWording = () => ({
  t: useTranslation(),
  locale: useLocale(),
  measurementSystem: useSelector(getUserMeasurementSystem),
})
