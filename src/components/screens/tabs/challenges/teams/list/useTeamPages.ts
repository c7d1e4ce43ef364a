import { useCallback, useEffect, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import type { Group } from '@/engine/utils/records'
import { getChallengeGroups, getStoreClientId } from '@/state'
import { withoutRepeats } from '@/utils/withoutRepeats'

const PAGE_SIZE = 20

interface Pages {
  teams?: Group[]
  skip: number
  hasMore: boolean
}

/** Loads the teams of a challenge, page by page. */
export const useTeamPages = (resourceId: string) => {
  const clientId = useSelector(getStoreClientId) ?? undefined
  const [pages, setPages] = useState<Pages>({ skip: 0, hasMore: false })
  const [status, setStatus] = useState<'loading' | 'failed' | 'arrived'>('loading')
  const isBusy = useRef(false)

  const load = useCallback(
    async (skip: number) => {
      if (isBusy.current) return
      isBusy.current = true
      setStatus('loading')
      const { data, metaData } = (await getChallengeGroups({ clientId, resourceId, skip })) ?? {}
      isBusy.current = false
      setStatus(data ? 'arrived' : 'failed')
      if (!data) return
      setPages(({ teams = [] }) => ({
        teams: withoutRepeats([...teams, ...data], '_id'),
        skip: skip + PAGE_SIZE,
        hasMore: Boolean(data.length && metaData?.hasNext),
      }))
    },
    [clientId, resourceId],
  )
  useEffect(() => {
    load(0)
  }, [load])

  return {
    teams: pages.teams,
    hasMore: pages.hasMore,
    hasFailed: status === 'failed',
    isLoading: status === 'loading',
    loadNext: () => load(pages.skip),
  }
}
