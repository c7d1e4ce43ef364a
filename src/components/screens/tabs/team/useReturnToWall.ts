import { useNavigation } from '@react-navigation/native'
import { ScreenNames } from '@/config/routes'
import { useGiveWay, type ScreenNavigation } from '@/shell/navigation'

/** When that is due and the screen is in front: back to the wall, or the wall in its place. */
export const useReturnToWall = (isDue: boolean) => {
  const navigation = useNavigation<ScreenNavigation>()
  useGiveWay(isDue, () => navigation.popTo(ScreenNames.TEAM_FEED, undefined, { merge: true }))
}
