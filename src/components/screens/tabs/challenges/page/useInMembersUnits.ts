import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { displayUtils } from '@/engine/utils'
import { getAppLanguage } from '@/i18n'
import { getUserMeasurementSystem } from '@/state'

/** The text with its distances in the member's units and way of writing numbers. */
export const useInMembersUnits = (text: string | undefined) => {
  const measurementSystem = useSelector(getUserMeasurementSystem)
  const locale = useSelector(getAppLanguage) ?? undefined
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
