import { useEffect, useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { usePaging } from '@/shell/kit/PagedList/usePaging'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, useGiveWay, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { compose, injectUser, withI18n, type InputsOf } from '@/state'
import { BadgesGrid } from './BadgesGrid'
import { useBadgeList, type BadgeList } from './useBadgeList'

const wrap = compose(injectUser, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.BADGES>

/** All badges of one kind. It starts with those that the member's profile has loaded. */
const Screen = ({ navigation, route, t, user }: Props) => {
  const params = readParams(route, { badgesType: 'text', userId: 'text' })
  const type = params.badgesType === 'standard' ? 'standard' : 'race'
  const userId = params.userId || user._id || ''
  const list = useBadgeList(type, userId)

  const showProfile = () => navigation.popTo(ScreenNames.PROFILE, { userId }, { merge: true })
  // Returns to the profile if no badges are loaded, since only the profile checks whether they may
  // be seen.
  useGiveWay(!list.badges, showProfile)

  return (
    <ScreenContainer>
      <ScreenHeader
        backAction={showProfile}
        backgroundColor="transparent"
        title={list.badges ? t(`profile.stats.title.${type}-badge`, { count: list.total }) : ''}
        withBack
      />
      {list.badges && <PagedBadges {...list} key={type} badges={list.badges} />}
    </ScreenContainer>
  )
}

type HeldList = BadgeList & { badges: NonNullable<BadgeList['badges']> }

const PagedBadges = ({ badges, hasFailed, hasNext, load }: HeldList) => {
  // The list for which the next page was requested. Each page that arrives creates a new list.
  const [askedAfter, setAskedAfter] = useState<HeldList['badges']>()
  const isAsked = askedAfter === badges && hasNext
  const { listProps, retry } = usePaging({
    count: badges.length,
    hasMore: hasNext,
    isLoadingMore: isAsked && !hasFailed,
    lastRow: badges.at(-1),
    onLoadMore: () => {
      setAskedAfter(badges)
      load(badges.length)
    },
  })
  // Requests the second page at once, since the first one does not fill this screen.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => listProps.onEndReached(), [])

  return (
    <BadgesGrid
      badges={badges}
      listFooterComponent={isAsked ? <LoadState hasFailed={hasFailed} onRetry={retry} /> : null}
      paging={listProps}
    />
  )
}

export const BadgesScreen = defineScreen(ScreenNames.BADGES, wrap(Screen))
