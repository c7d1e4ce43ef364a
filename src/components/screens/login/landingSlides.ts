import type { TextStyle } from 'react-native'
import { getLoginViewPager } from '@/config/build'
import { getAWS } from '@/utils/getAWS'

/** Translation keys, texts without one, or addresses of pictures: which, each card knows. */
export type CardParams = Partial<Record<string, string | number>>

/** One page of the landing. */
export interface LandingSlideRecord {
  /** Address of a picture: the ground of the page, and the cover of its card. */
  image: string
  /** Translation key. */
  title: string
  titleStyle?: TextStyle
  /** One of the cards in `LandingSlide`. */
  cardComponent?: string
  cardParams?: CardParams
}

/** By edition, and there either for all countries or by country code in lower case. */
type LandingFile = Record<string, LandingSlideRecord[] | Record<string, LandingSlideRecord[]>>

interface LandingRequest {
  edition: string
  /** Upper-case country code. */
  country: string
  signal: AbortSignal
}

/** An empty list when the file has none for the edition in this country; rejects when it cannot be read. */
export const loadLandingSlides = async ({
  country,
  edition,
  signal,
}: LandingRequest): Promise<LandingSlideRecord[]> => {
  const file = await getAWS<LandingFile>({ path: getLoginViewPager() as string, signal })
  const slides = file[edition]
  if (!slides) console.error('Error fetching viewPager', `The file has nothing for "${edition}"`)
  return Array.isArray(slides) ? slides : (slides?.[country.toLowerCase()] ?? [])
}
