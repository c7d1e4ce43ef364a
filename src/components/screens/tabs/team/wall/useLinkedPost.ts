import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import type { ScreenNavigation } from '@/shell/navigation'
import { useTeamFeed } from '../feed/TeamFeedProvider'

/** Opens the comments of the post that a link refers to, if the post belongs to this wall. */
export const useLinkedPost = (activityId: string | undefined) => {
  const feed = useTeamFeed()
  const navigation = useNavigation<ScreenNavigation<typeof ScreenNames.TEAM_FEED>>()
  useEffect(() => {
    if (!activityId) return
    let isWanted = true
    feed.api.getPost(feed, activityId).then(
      activity => {
        if (!isWanted) return
        // Without the parameter, a reload stays on the wall, and the same link works a second time.
        navigation.setParams({ activityId: undefined })
        if (activity) navigation.navigate(ScreenNames.TEAM_COMMENT_LIST, { activity, activityId })
      },
      error => console.warn('Error fetching activity', error),
    )
    return () => {
      isWanted = false
    }
  }, [activityId, feed, navigation])
}
