import { Image } from 'react-native'
import type { LandingCardProps } from '../LandingSlide'

export const LandingImageCard = ({ cardParams }: LandingCardProps) => (
  <Image
    source={{ uri: cardParams.imageUrl }}
    resizeMode="contain"
    style={{ width: '90%', height: '65%' }}
  />
)
