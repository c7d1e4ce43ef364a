import { useNavigation } from '@react-navigation/native'
import { ScreenNames } from '@/config/routes'
import { useGiveWay, type ScreenNavigation } from '@/shell/navigation'

/**
 * Once `isDue` is true and the screen is focused, goes back to the wall, or replaces the screen
 * with it.
 */
export const useReturnToWall = (isDue: boolean) => {
  const navigation = useNavigation<ScreenNavigation>()
  useGiveWay(isDue, () => navigation.popTo(ScreenNames.TEAM_FEED, undefined, { merge: true }))
}
