import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import type { TeamPost } from '@/engine/utils/records'
import { useOpenScreen } from '@/shell/navigation'
import { authorOf } from '../feed/authorOf'
import { FeedItem } from '../feed/FeedItem'
import { TeamPostContent } from './TeamPostContent'
import { TeamPostFooter } from './TeamPostFooter'
import { TeamPostHeader } from './TeamPostHeader'

interface TeamPostItemProps {
  activity: TeamPost
  /** The id of the feed. */
  groupId: string
  /** The id of the signed-in member. */
  userId: string
  withFooter?: boolean
  /** Called after a long press on the member's own post. */
  onEditActivity?: (activity: TeamPost) => void
}

export const TeamPostItem = memo(
  ({ activity, groupId, onEditActivity, userId, withFooter }: TeamPostItemProps) => {
    const open = useOpenScreen()
    const { id, image, object, reaction_counts, time } = activity
    const actor = authorOf(activity.actor)
    return (
      <FeedItem
        header={<TeamPostHeader actor={actor} commentDate={time} groupId={groupId} />}
        content={
          <TeamPostContent
            imageSource={image}
            isEditable={actor.id === userId}
            message={object}
            onEdit={onEditActivity && (() => onEditActivity(activity))}
            onPressImage={() => image && open(ScreenNames.IMAGE_PREVIEW, { imageSource: image })}
          />
        }
        footer={
          withFooter && (
            <TeamPostFooter
              commentsCount={reaction_counts?.comment}
              onPressAnswer={() =>
                open(ScreenNames.TEAM_COMMENT_LIST, { activity, activityId: id })
              }
            />
          )
        }
        style={styles.post}
      />
    )
  },
)
TeamPostItem.displayName = 'TeamPostItem'

const styles = StyleSheet.create({ post: { marginBottom: 24 } })
