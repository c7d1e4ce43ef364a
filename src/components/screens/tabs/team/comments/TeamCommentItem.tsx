import { memo } from 'react'
import { StyleSheet } from 'react-native'
import type { TeamComment } from '@/engine/utils/records'
import { authorOf } from '../feed/authorOf'
import { FeedItem } from '../feed/FeedItem'
import { TeamPostContent } from '../posts/TeamPostContent'
import { TeamPostHeader } from '../posts/TeamPostHeader'

interface TeamCommentItemProps {
  comment: TeamComment
  /** The id of the feed. */
  groupId: string
  isEditable: boolean
  onEditComment: (comment: TeamComment) => void
}

export const TeamCommentItem = memo(
  ({ comment, groupId, isEditable, onEditComment }: TeamCommentItemProps) => (
    <FeedItem
      header={
        <TeamPostHeader
          actor={authorOf(comment.user)}
          commentDate={comment.created_at}
          groupId={groupId}
        />
      }
      content={
        <TeamPostContent
          isEditable={isEditable}
          message={comment.data?.text}
          onEdit={() => onEditComment(comment)}
        />
      }
      style={styles.comment}
    />
  ),
)
TeamCommentItem.displayName = 'TeamCommentItem'

const styles = StyleSheet.create({ comment: { paddingVertical: 20 } })
