import { getBlogTopicsPath, getPlatform } from '@/config/build'
import { blogApi } from '@/engine/api'
import { getAWS } from '@/utils/getAWS'

/** The ids of the blog's tags, by edition and then by country. */
type Topics = Record<string, Record<string, { collections?: { id: number }[] }>>

export const getTopicsFromAWS = () => getAWS<Topics>({ path: getBlogTopicsPath() ?? '' })

interface Reader {
  clientId?: string
  country?: string
  teamId?: string | number
  appLanguage?: string
}

/**
 * Returns the id of a team's tag, or otherwise the ids of the country's topics, each after a comma:
 * ",12,34".
 */
export const getArticlesTags = async ({ appLanguage, clientId, country = '', teamId }: Reader) => {
  if (teamId) {
    const { request } = await blogApi.getTag({ clientId, slug: `team-${teamId}-${appLanguage}` })
    const [tag] = [await request].flat()
    return tag?.id ? `,${tag.id}` : ''
  }
  const entry = (await getTopicsFromAWS())[getPlatform() ?? '']?.[country]
  if (!entry) throw new Error(`There are no topics for "${country}"`)
  return (entry.collections ?? []).map(({ id }) => `,${id}`).join('')
}

/** Returns the code that the blog uses for a country. */
export const convertCountries = (country?: string) =>
  country === 'GB' ? 'uk' : country?.toLowerCase()
