import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react'
import { useSelector } from 'react-redux'
import type { FeedAddress, TeamFeedApi } from '@/engine/api/teamFeed'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import {
  getStoreClientId,
  getStreamAppTokenStatus,
  injectGroup,
  useQelStore,
  type InputsOf,
} from '@/state'
import { openConnection } from './connection'

/**
 * The feed behind the wall of the member's team. The team comes from the store alone, so no link
 * can open the feed of another one.
 */
export interface TeamFeed extends FeedAddress {
  api: TeamFeedApi
  userId: string
}

const TeamFeedContext = createContext<TeamFeed | undefined>(undefined)

/** Returns the feed of the member's team. Only for components inside `TeamFeedProvider`. */
export const useTeamFeed = () => useContext(TeamFeedContext)!

type Props = InputsOf<typeof injectGroup> & { children: ReactNode }

/** Renders its children once the feed service is connected, and mounts them anew for another team. */
export const TeamFeedProvider = injectGroup((props: Props) => {
  const { children, getStreamAppToken, streamAppToken, user, userFeatures } = props
  const feedGroup = useSelector(getStoreClientId)
  const userId = user._id
  const teamId = user.groups?.[0]?.group?._id
  if (!userFeatures.teamInteraction?.isEnabled || !feedGroup || !userId || !teamId) return null
  return (
    <Connection
      key={`${userId} ${feedGroup} ${teamId}`}
      feedGroup={feedGroup}
      feedId={`group_${teamId}`}
      onRetry={() => getStreamAppToken({ userId })}
      token={streamAppToken}
      userId={userId}
    >
      {children}
    </Connection>
  )
})

interface ConnectionProps extends Omit<TeamFeed, 'api'> {
  children: ReactNode
  /** Requests a new token, since the service may have refused the current one. */
  onRetry: () => void
  token?: string
}

const Connection = ({ children, feedGroup, feedId, onRetry, token, userId }: ConnectionProps) => {
  const store = useQelStore()
  const tokenStatus = useSelector(getStreamAppTokenStatus)
  const isTokenAwaited = tokenStatus === 'loading'
  const [api, setApi] = useState<TeamFeedApi>()
  const [hasFailed, setHasFailed] = useState(false)
  if (hasFailed && isTokenAwaited) setHasFailed(false)

  useEffect(() => {
    if (api || !token || isTokenAwaited) return
    let isWanted = true
    openConnection(store, token).then(
      opened => isWanted && setApi(opened),
      () => isWanted && setHasFailed(true),
    )
    return () => {
      isWanted = false
    }
  }, [api, isTokenAwaited, store, token])

  const feed = useMemo(
    () => api && { api, feedGroup, feedId, userId },
    [api, feedGroup, feedId, userId],
  )
  if (!feed)
    return <LoadState hasFailed={hasFailed || tokenStatus === 'failed'} onRetry={onRetry} />
  return <TeamFeedContext.Provider value={feed}>{children}</TeamFeedContext.Provider>
}
