import { memo, useCallback, useMemo, useRef, useState } from 'react'
import { FlatList, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import type { TeamComment, TeamPost } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { createReactionInteractionApi } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { DeleteMessageModal } from '../DeleteMessageModal'
import { authorOf } from '../feed/authorOf'
import { inBackground } from '../feed/inBackground'
import { useTeamFeed } from '../feed/TeamFeedProvider'
import { useSinglePost } from '../feed/useSinglePost'
import { TeamPostItem } from '../posts/TeamPostItem'
import { useReturnToWall } from '../useReturnToWall'
import { TeamCommentBox } from './TeamCommentBox'
import { TeamCommentItem } from './TeamCommentItem'

interface CommentThreadProps {
  activityId: string
  /** The post from the wall. With it, members can comment before the post is loaded here. */
  activity?: TeamPost
  userParentGroupId: string
}

export const CommentThread = memo(
  ({ activity, activityId, userParentGroupId }: CommentThreadProps) => {
    const styles = useStyles()
    const { colors } = useTheme()
    const t = useTranslation()
    const { feedId, userId } = useTeamFeed()
    const { addComment, isLoadingOlder, loadOlder, refresh, removeComment, status, thread } =
      useSinglePost(activityId)
    const [selected, setSelected] = useState<TeamComment>()
    const [isPulled, setIsPulled] = useState(false)
    useReturnToWall(status === 'gone')

    const oldestFirst = useMemo(() => [...(thread?.comments ?? [])].reverse(), [thread])
    const list = useRef<FlatList<TeamComment>>(null)
    const isEndWanted = useRef(false)

    const post = activity ?? thread?.post
    const publish = async (commentText: string) => {
      if (!post || !(await addComment(commentText))) return false
      isEndWanted.current = true
      inBackground(createReactionInteractionApi({ commentText, activity: post, userParentGroupId }))
      return true
    }
    /** Scrolls to the end of the list, where the member's new comment may be out of view. */
    const showNewComment = (_width: number, height: number) => {
      if (isEndWanted.current) list.current?.scrollToOffset({ offset: height })
      isEndWanted.current = false
    }

    const pull = async () => {
      setIsPulled(true)
      await refresh()
      setIsPulled(false)
    }

    const renderComment = useCallback(
      ({ item }: { item: TeamComment }) => (
        <TeamCommentItem
          comment={item}
          groupId={feedId}
          isEditable={authorOf(item.user).id === userId}
          onEditComment={setSelected}
        />
      ),
      [feedId, userId],
    )

    return (
      <>
        {thread ? (
          <FlatList
            ref={list}
            contentContainerStyle={styles.list}
            data={oldestFirst}
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={
              <>
                <TeamPostItem activity={thread.post} groupId={feedId} userId={userId} />
                <View style={styles.line} />
                {thread.olderCount > 0 && (
                  <VekButton
                    backgroundColor={colors.grey20}
                    buttonStyle={styles.older}
                    loading={isLoadingOlder}
                    onPress={loadOlder}
                    title={t('team.tab.feed.olderComments')}
                    type="round"
                  />
                )}
              </>
            }
            onContentSizeChange={showNewComment}
            refreshControl={
              <PullToRefresh buttonPosition={inHeader} onRefresh={pull} refreshing={isPulled} />
            }
            renderItem={renderComment}
          />
        ) : (
          <LoadState hasFailed={status === 'failed'} onRetry={refresh} />
        )}
        {post && (
          <View style={styles.bar}>
            <TeamCommentBox onPublishComment={publish} />
          </View>
        )}
        <DeleteMessageModal
          isVisible={Boolean(selected)}
          onCloseModal={() => setSelected(undefined)}
          onDeletePressed={() => {
            if (selected) removeComment(selected.id)
            setSelected(undefined)
          }}
        />
      </>
    )
  },
)
CommentThread.displayName = 'CommentThread'

const inHeader = { right: 20, top: -66 }

const useStyles = makeStyles(({ colors }) => ({
  list: { paddingHorizontal: 16 },
  line: { backgroundColor: colors.grey40, height: 1 },
  older: { height: 40, marginTop: 16 },
  bar: {
    backgroundColor: colors.white,
    borderColor: colors.grey40,
    borderTopWidth: 1,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.06)',
    padding: 12,
  },
}))
