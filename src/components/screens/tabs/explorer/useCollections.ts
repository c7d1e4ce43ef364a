import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useContext, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { AppContext } from '@/shell/contexts'
import { getStoreCountry, useLocale, useQelStore, type RootState } from '@/state'
import { initCollections } from '@/state/article/actions'
import { getArticleResets, getCollectionsGroupId, getOwnGroupId } from '@/state/article/selectors'

/**
 * Loads the collections and their articles when the screen opens, and again when the country or the
 * language changes. With `isNeeded`, which must be a constant function, it loads them only if that
 * returns true at the time. When the member's group changes, it always loads them again. Returns the
 * function that loads them, for a retry.
 */
export const useCollections = (isNeeded?: (state: RootState) => boolean) => {
  const { dispatch, getState } = useQelStore()
  const { hasLanguages, hasTeamFeatureWithGroups } = useContext(AppContext) ?? {}
  const country = useSelector(getStoreCountry)
  const language = useLocale()
  const resets = useSelector(getArticleResets)
  const ownGroupId = useSelector(getOwnGroupId)
  const groupId = hasTeamFeatureWithGroups ? ownGroupId : undefined
  const load = useCallback(
    () => dispatch(initCollections(hasLanguages, hasTeamFeatureWithGroups)),
    [dispatch, hasLanguages, hasTeamFeatureWithGroups],
  )
  useEffect(() => {
    if (isNeeded?.(getState()) ?? true) void load()
  }, [country, getState, isNeeded, language, load, resets])
  // A covered screen waits until it is in view again. A change of group may replace it before.
  useFocusEffect(
    useCallback(() => {
      if (getCollectionsGroupId(getState()) !== groupId) void load()
    }, [getState, groupId, load]),
  )
  return load
}
