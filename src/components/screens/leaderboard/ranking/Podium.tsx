import { memo } from 'react'
import { PodiumContainer, PodiumSeatContainer } from './containers'
import { PodiumSeat, type PodiumEntry } from './PodiumSeat'

interface PodiumProps {
  /** In order of rank, the winner first. */
  items: readonly PodiumEntry[]
  onPress?: (id: string) => void
}

export const Podium = memo(function Podium({ items, onPress }: PodiumProps) {
  return (
    <PodiumContainer>
      {SEATS.map(({ place, ...seat }) => {
        const entry = items[place - 1]
        return entry ? (
          <PodiumSeat key={place} {...entry} {...seat} onPress={onPress} />
        ) : (
          <PodiumSeatContainer key={place} />
        )
      })}
    </PodiumContainer>
  )
})

/** The seats from left to right. */
const SEATS = [
  { place: 2, medalColor: '#677286', width: 30, pictureSize: 64 },
  { place: 1, medalColor: '#FEA932', width: 40, pictureSize: 82, isGoldMedal: true },
  { place: 3, medalColor: '#8B570D', width: 30, pictureSize: 64 },
]
