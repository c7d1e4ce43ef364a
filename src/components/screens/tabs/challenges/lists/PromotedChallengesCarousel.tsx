import { memo } from 'react'
import { useChallengeList } from '@/state/challenge'
import { CarouselItem } from './CarouselItem'
import { ChallengeCarousel } from './ChallengeCarousel'

const Promoted = () => {
  const { data } = useChallengeList('promoteChallenges')
  if (!data?.length) return null
  return (
    <ChallengeCarousel
      items={data.map(challenge => (
        <CarouselItem challenge={challenge} key={challenge._id} />
      ))}
    />
  )
}

/** Stays away while there is nothing to show, also after a failure. */
export const PromotedChallengesCarousel = memo(Promoted)
