import { getActivitiesGradientFromAWS } from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { useRead } from '@/utils/hooks'

/**
 * Returns the gradient behind each sport's icon. Until the gradients are loaded, every sport has
 * the edition's.
 */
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
