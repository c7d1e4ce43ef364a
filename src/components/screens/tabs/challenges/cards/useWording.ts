import { useSelector } from 'react-redux'
import { getAppLanguage, useTranslation } from '@/i18n'
import { getUserMeasurementSystem } from '@/state'

/** What it takes to put figures into the member's words and units. */
export const useWording = () => ({
  t: useTranslation(),
  locale: useSelector(getAppLanguage) ?? undefined,
  measurementSystem: useSelector(getUserMeasurementSystem),
})
