import { useSelector } from 'react-redux'
import { getAppLanguage, useTranslation } from '@/i18n'
import { getUserMeasurementSystem } from '../users/selectors'

/** The language in which dates, numbers and prices are written. */
export const useLocale = () => useSelector(getAppLanguage) ?? undefined

/** What it takes to put figures into the member's words and units. */
export const useWording = () => ({
  t: useTranslation(),
  locale: useLocale(),
  measurementSystem: useSelector(getUserMeasurementSystem),
})
