import { memo, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TeamPost } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { PagedList } from '@/shell/kit/PagedList/PagedList'
import { BoldText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { DeleteMessageModal } from '../DeleteMessageModal'
import { useFocusRefresh } from '../feed/refreshFlag'
import { useTeamFeed } from '../feed/TeamFeedProvider'
import { useFeedPages } from '../feed/useFeedPages'
import { TeamPostItem } from '../posts/TeamPostItem'
import { useTeamColor } from '../useTeamColor'
import { TeamFeedEmptyState } from './TeamFeedEmptyState'
import { TeamFeedGroupHeader } from './TeamFeedGroupHeader'
import { TeamPostBox } from './TeamPostBox'
import { useLinkedPost } from './useLinkedPost'
import { usePostDeletion } from './usePostDeletion'

interface TeamFeedBodyProps {
  /** The id of the post whose comments a link opens. */
  deeplinkActivityId?: string
  groupName: string
  groupLogo?: string
}

export const TeamFeedBody = memo(
  ({ deeplinkActivityId, groupLogo, groupName }: TeamFeedBodyProps) => {
    const titleColor = textOn(useTheme().colors.white, useTeamColor())
    const t = useTranslation()
    const { feedId, userId } = useTeamFeed()
    const { drop, hasNext, loadMore, posts, refresh, status } = useFeedPages()
    const { select, modal } = usePostDeletion({ onDeleted: drop, onEnd: refresh })
    useFocusRefresh(refresh)
    useLinkedPost(deeplinkActivityId)

    const renderPost = useCallback(
      ({ item }: { item: TeamPost }) => (
        <TeamPostItem
          activity={item}
          groupId={feedId}
          onEditActivity={select}
          userId={userId}
          withFooter
        />
      ),
      [feedId, select, userId],
    )
    return (
      <>
        <PagedList
          contentContainerStyle={styles.list}
          data={posts}
          empty={<TeamFeedEmptyState />}
          hasFailed={status === 'failed'}
          hasMore={hasNext}
          isLoading={status === 'loading'}
          isLoadingMore={status === 'loadingMore'}
          ListHeaderComponent={
            <View style={styles.header}>
              <TeamFeedGroupHeader groupLogo={groupLogo} groupName={groupName} />
              <BoldText color={titleColor} role="heading" size={18} style={styles.title}>
                {t('team.tab.feed.news')}
              </BoldText>
              <TeamPostBox />
            </View>
          }
          onLoadMore={loadMore}
          onRefresh={refresh}
          refreshButtonPosition={inHeader}
          renderItem={renderPost}
          showsVerticalScrollIndicator={false}
        />
        <DeleteMessageModal {...modal} />
      </>
    )
  },
)
TeamFeedBody.displayName = 'TeamFeedBody'

const inHeader = { right: 20, top: -46 }

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  header: { marginBottom: 24 },
  title: { marginBottom: 12, marginTop: 36 },
})
