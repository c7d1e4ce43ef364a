import type { TextStyle } from 'react-native'
import { getLoginViewPager } from '@/config/build'
import { readList } from '@/engine/utils/readList'
import { withoutNullsInside } from '@/engine/utils/values'
import { getAWS } from '@/utils/getAWS'

/**
 * What the cards show. Unless a field says otherwise, it is a translation key, or a text that has
 * no translation.
 */
export interface CardParams {
  cardTitle?: string
  // Fields of `LandingChallengeCard`.
  objective?: string
  progression?: string
  /** The URL of a picture, like all other logos, icons and images. */
  challengeProviderLogo?: string
  // Fields of `LandingRewardCard`.
  brandName?: string
  reward?: string
  rewardProviderLogo?: string
  // Fields of `LandingActivityCard`.
  activityTypeTitle?: string
  activityData?: string
  /** The activity type in lower case. It selects the icon when there is no `activityIcon`. */
  type?: string
  activityIcon?: string
  /** Shown as it is, without translation. */
  points?: string | number
  pointsIcon?: string
  // The field of `LandingImageCard`.
  imageUrl?: string
}

/** One page of the landing. */
export interface LandingSlideRecord {
  /** The URL of the picture behind the page, which is also the cover of its card. */
  image: string
  /** Translation key. */
  title: string
  titleStyle?: TextStyle
  /** One of the cards in `LandingSlide`. */
  cardComponent?: string
  cardParams?: CardParams
}

/** The slides of each edition, either as one list for all countries or by country code in lower case. */
type LandingFile = Record<string, LandingSlideRecord[] | Record<string, LandingSlideRecord[]>>

interface LandingRequest {
  edition: string
  /** Upper-case country code. */
  country: string
  signal: AbortSignal
}

/**
 * Resolves to `undefined` if the file has no slides for the edition in this country. Rejects if it
 * cannot be loaded.
 */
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
  return readList(withoutNullsInside(isByCountry ? slides[country.toLowerCase()] : slides))
}
