import { displayUtils } from '@/engine/utils'
import type { Languages } from '@/engine/utils/display'
import type { Reward, SearchPage } from '@/engine/utils/records'

export interface RewardFilter {
  /** Keeps only available rewards. True by default. */
  available?: boolean | null
  category?: string
  clientId?: string
}

type Displayed = Partial<Reward> & { display?: Record<string, unknown> }

/** The parameters of one query on the reward index. */
export const getRewardSearchOptions = <Options extends object>(
  searchOptions?: Options,
  { available = true, category, clientId }: RewardFilter = {},
) => ({
  ...(searchOptions as Options),
  filters: [
    available && 'available',
    category && `categories:${category}`,
    'NOT challenge',
    'NOT charity',
  ]
    .filter(Boolean)
    .join(' AND '),
  facetFilters: clientId ? [`clients:${clientId}`] : [],
})

/** Copies every key of the reward's `display` to the reward itself, in the member's language. */
export const formatRewardData = (
  reward?: Displayed | null,
  { language = 'en', defaultLanguage = 'en' }: Languages = {},
) => {
  if (!reward) return null
  const { display } = reward
  return Object.keys(display ?? {}).reduce<Displayed>(
    (rootObject, key) => ({
      ...rootObject,
      [key]: displayUtils.getOneDisplayValue({
        key,
        display,
        language,
        defaultLanguage,
        rootObject,
      }),
    }),
    reward,
  )
}

const NO_PAGE = { hits: undefined, nbHits: undefined, nbPages: undefined, page: undefined }

export const formatRewardsData = (
  answer?: Partial<SearchPage<Displayed>> | null,
  languages?: Languages,
): Partial<SearchPage<Displayed | null>> =>
  answer ? { ...answer, hits: answer.hits?.map(hit => formatRewardData(hit, languages)) } : NO_PAGE

export const rewardsUtils = { getRewardSearchOptions, formatRewardData, formatRewardsData }
