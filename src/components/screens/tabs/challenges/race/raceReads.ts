import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { AGE_CATEGORIES, type AgeScheme } from '@/engine/utils/constants'
import type { ClientFeatures, IsoDate, RankingRow } from '@/engine/utils/records'
import {
  getRaceChallengeFeatures,
  getStoreClientId,
  getUserCategoryRankingData,
  type RootState,
} from '@/state'

type AgeCategories = ClientFeatures['ageCategories']

/** A place in a ranking, and the number of ranked members. */
export interface Standing {
  rankDesc?: number
  count?: number
}

/** How a member did in the whole race. */
export interface RaceResult extends Standing {
  firstName?: string
  /** The time, in seconds. */
  score?: number
  /** The place within the age category. */
  category?: Standing
}

export type RaceQuery = ReturnType<typeof getRaceQuery>

/** Returns the request parameters for all runners of a race, the fastest first. */
export const getRaceQuery = (challengeId: string, clientId = '') => ({
  challengeId,
  clientId,
  rankingType: 'users',
  sort: 'duration',
})

export const useRaceQuery = (challengeId: string) => {
  const clientId = useSelector(getStoreClientId) ?? undefined
  return useMemo(() => getRaceQuery(challengeId, clientId), [challengeId, clientId])
}

/**
 * Returns one of the client's settings for races, such as whether they show the runners' countries.
 */
export const useRaceSwitch = (name: 'ageCategories' | 'country' | 'group' | 'targetUserGroup') =>
  useSelector((state: RootState) =>
    Boolean(getRaceChallengeFeatures(state).rankingUserInformation?.[name]),
  )

/**
 * Returns the client's age categories. `undefined` without `categoriesName`, which requests need to
 * filter by a category.
 */
export const getAgeScheme = (ages: AgeCategories) => {
  const { categories, categoriesName } = ages ?? {}
  return categoriesName && categories && Object.hasOwn(AGE_CATEGORIES, categories)
    ? AGE_CATEGORIES[categories as AgeScheme]
    : undefined
}

/** Returns the age category that a runner was in on the race's last day. */
export const getBand = ({ user }: RankingRow, end: IsoDate | undefined, ages: AgeCategories) =>
  getAgeScheme(ages)?.getCategoryFromBirthday(user?.birthday, end)

/**
 * Loads the place within the runner's age category. Resolves to `undefined` for a runner without
 * one, and after a failure.
 */
export const readCategoryStanding = async (
  query: RaceQuery,
  row: RankingRow,
  end: IsoDate | undefined,
  ages: AgeCategories,
): Promise<Standing | undefined> => {
  const userAgeCategory = getBand(row, end, ages)
  if (!userAgeCategory || !ages?.categoriesName || !row.user) return undefined
  return getUserCategoryRankingData({
    params: { ...query, userAgeCategory },
    categoriesName: ages.categoriesName,
    userId: row.user._id,
  }).catch(() => undefined)
}

export const toRaceResult = (
  { duration, user }: RankingRow,
  count?: number,
  category?: Standing,
): RaceResult => ({
  firstName: user?.firstName,
  rankDesc: duration?.rankDesc,
  score: duration?.score,
  count,
  category,
})
