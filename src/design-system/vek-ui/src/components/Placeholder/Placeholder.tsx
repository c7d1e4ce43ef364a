import { memo } from 'react'
import { View } from 'react-native'
import { Listing } from '../Listing/Listing'
import { PlaceholderCard } from './PlaceholderCard'

interface PlaceholderProps {
  animating?: boolean
  /** Shows two cards side by side. */
  isExplorer?: boolean
  cardWidth?: number
}

/** Shown in place of article cards while they load. */
export const Placeholder = memo(({ animating, isExplorer, cardWidth }: PlaceholderProps) => {
  if (!animating) return null
  if (!isExplorer) {
    return (
      <Listing>
        <PlaceholderCard />
      </Listing>
    )
  }
  return (
    <View style={{ flexDirection: 'row', marginBottom: 35 }}>
      <PlaceholderCard isExplorer cardWidth={cardWidth} />
      <PlaceholderCard isExplorer cardWidth={cardWidth} />
    </View>
  )
})
Placeholder.displayName = 'Placeholder'
