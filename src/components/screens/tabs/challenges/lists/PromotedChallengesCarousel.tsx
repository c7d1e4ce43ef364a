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

/** Renders nothing while there are no promoted challenges, and after a failure to load them. */
export const PromotedChallengesCarousel = memo(Promoted)
