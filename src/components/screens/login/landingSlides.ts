import type { TextStyle } from 'react-native'
import { getLoginViewPager } from '@/config/build'
import { readList } from '@/engine/utils/readList'
import { getAWS } from '@/utils/getAWS'

/** What the cards show: translation keys, or texts that have no translation, unless said otherwise. */
export interface CardParams {
  cardTitle?: string
  // Of a challenge.
  objective?: string
  progression?: string
  /** Address of a picture, like the other logos, icons and images. */
  challengeProviderLogo?: string
  // Of a reward.
  brandName?: string
  reward?: string
  rewardProviderLogo?: string
  // Of an activity.
  activityTypeTitle?: string
  activityData?: string
  /** Activity type in lower case. It picks the drawing where there is no `activityIcon`. */
  type?: string
  activityIcon?: string
  /** Shown as it is. */
  points?: string | number
  pointsIcon?: string
  // Of a picture alone.
  imageUrl?: string
}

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

/** Nothing when the file has none for the edition in this country; rejects when it cannot be read. */
export const loadLandingSlides = async ({
  country,
  edition,
  signal,
}: LandingRequest): Promise<LandingSlideRecord[] | undefined> => {
  const file = await getAWS<LandingFile>({ path: getLoginViewPager() as string, signal })
  const slides = file[edition]
  if (slides === undefined)
    console.error('Error fetching viewPager', `The file has nothing for "${edition}"`)
  const isByCountry = typeof slides === 'object' && slides !== null && !Array.isArray(slides)
  return readList(isByCountry ? slides[country.toLowerCase()] : slides)
}
