import { memo, type ReactElement } from 'react'
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useOpenChallenge } from '@/components/screens/tabs/challenges'
import { getValueFromDeviceType } from '@/config/platform'
import type { ChallengeBadge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import type { usePaging } from '@/shell/kit/PagedList/usePaging'
import { ChallengeBadgeImage } from './ChallengeBadgeImage'

interface BadgesGridProps {
  badges: readonly ChallengeBadge[]
  /**
   * Makes the grid a list that scrolls and loads further pages. Without this, the page around it
   * scrolls.
   */
  paging?: ReturnType<typeof usePaging>['listProps']
  listFooterComponent?: ReactElement | null
}

/** Four badges to a row. */
export const BadgesGrid = ({ badges, listFooterComponent, paging }: BadgesGridProps) => {
  const badgeDimensions = useWindowDimensions().width / 4 - 20
  const draw = (badge: ChallengeBadge) => (
    <Badge key={badge._id} badge={badge} side={badgeDimensions} />
  )
  if (!paging) return <View style={styles.grid}>{badges.map(draw)}</View>
  return (
    <FlatList
      {...paging}
      contentContainerStyle={styles.list}
      data={badges}
      keyExtractor={({ _id }) => _id}
      ListFooterComponent={listFooterComponent}
      numColumns={4}
      onEndReachedThreshold={getValueFromDeviceType(1, 0)}
      renderItem={({ item }) => draw(item)}
    />
  )
}

const Badge = memo(({ badge, side }: { badge: ChallengeBadge; side: number }) => {
  const t = useTranslation()
  const openChallenge = useOpenChallenge({ returnsHome: true })
  return (
    <Pressable
      aria-label={badge.display?.title || t('profile.badge')}
      onPress={() => openChallenge(badge)}
      role="button"
      style={styles.badge}
    >
      <ChallengeBadgeImage challenge={badge} width={side} />
    </Pressable>
  )
})
Badge.displayName = 'Badge'

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  list: { paddingHorizontal: 20, paddingTop: 12 },
  badge: { alignItems: 'center', marginBottom: 14, width: '25%' },
})
