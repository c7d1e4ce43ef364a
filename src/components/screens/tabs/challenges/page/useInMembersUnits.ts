import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { displayUtils } from '@/engine/utils'
import { getUserMeasurementSystem, useLocale } from '@/state'

/**
 * Returns the text with its distances in the member's units, and with numbers in the format of
 * their language.
 */
export const useInMembersUnits = (text: string | undefined) => {
  const measurementSystem = useSelector(getUserMeasurementSystem)
  const locale = useLocale()
  return useMemo(
    () =>
      displayUtils.formatStringWithMeasurementSystem({
        objective: text,
        measurementSystem,
        locale,
      }),
    [locale, measurementSystem, text],
  )
}
