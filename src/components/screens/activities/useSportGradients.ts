import { getActivitiesGradientFromAWS } from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { useRead } from '@/utils/hooks'

/** The colours behind the drawing of each sport. Until they have come, all have the edition's. */
export const useSportGradients = () => {
  const { platformGradient } = useTheme()
  const { isDark } = useThemeContext()
  const { value: gradients } = useRead(getActivitiesGradientFromAWS)
  return {
    haveArrived: Boolean(gradients),
    gradientOf: (type: string) =>
      (isDark && gradients?.[`${type}-dark`]) || gradients?.[type] || platformGradient,
  }
}
