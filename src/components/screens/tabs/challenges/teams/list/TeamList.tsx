import { memo, type ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import type { Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { PagedList } from '@/shell/kit/PagedList/PagedList'
import { RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { TeamItem } from '../TeamItem'
import type { useTeamPages } from './useTeamPages'

interface TeamListProps extends ReturnType<typeof useTeamPages> {
  onPressItem: (team: Group) => void
  /** Shown below the list, without scrolling with it. */
  stickyFooter?: ReactNode
}

export const TeamList = ({
  hasFailed,
  hasMore,
  isLoading,
  loadNext,
  onPressItem,
  stickyFooter,
  teams,
}: TeamListProps) => {
  const t = useTranslation()
  const styles = useStyles()
  return (
    <>
      <PagedList
        data={teams}
        empty={
          <RegularText style={styles.empty}>{t('ds-challenges.team.team-list.empty')}</RegularText>
        }
        hasFailed={hasFailed}
        hasMore={hasMore}
        initialNumToRender={20}
        isLoading={isLoading && !teams}
        isLoadingMore={isLoading && Boolean(teams)}
        keyExtractor={({ _id }) => _id}
        onEndReachedThreshold={0.3}
        onLoadMore={loadNext}
        onRefresh={loadNext}
        placeholder={
          teams && (
            <View style={styles.waiting}>
              <LoadingIndicator isLoading size={10} />
            </View>
          )
        }
        renderItem={({ item }) => <TeamRow onPress={onPressItem} team={item} />}
        style={styles.list}
        withoutPull
      />
      {stickyFooter}
    </>
  )
}

export const TeamRow = memo(function TeamRow({
  onPress,
  team,
}: {
  team: Group
  onPress: (team: Group) => void
}) {
  const t = useTranslation()
  const styles = useStyles()
  return (
    <Pressable onPress={() => onPress(team)} role="button" style={styles.row}>
      <TeamItem
        rightItem={
          <RegularText size={12} style={styles.count}>
            {t('ds-challenges.team.team-list.members-count', { count: team.membersCount ?? 0 })}
          </RegularText>
        }
        teamColor={team.display?.color}
        teamIcon={team.display?.emoji}
        teamName={team.name ?? ''}
      />
    </Pressable>
  )
})

const useStyles = makeStyles(({ colors }) => ({
  list: { flex: 1 },
  row: { borderBottomColor: colors.grey20, borderBottomWidth: 1, marginHorizontal: 24 },
  count: { color: colors.grey80 },
  waiting: { padding: 16 },
  empty: { color: colors.grey80, padding: 40, textAlign: 'center' },
}))
