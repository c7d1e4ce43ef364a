import { useRef } from 'react'
import { Pressable } from 'react-native'
import { VectorAnimation } from '@/device/VectorAnimation'
import type { VectorAnimationData, VectorAnimationHandle } from '@/device/vectorAnimationTypes'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import * as animations from '.'

/** Plays again when it is pressed. */
const Once = ({ source }: { source: VectorAnimationData }) => {
  const player = useRef<VectorAnimationHandle>(null)
  return (
    <Pressable onPress={() => player.current?.play()} accessibilityLabel="Play again" role="button">
      <VectorAnimation ref={player} source={source} autoPlay style={{ width: 64, height: 64 }} />
    </Pressable>
  )
}

export const sections: GallerySection[] = [
  {
    name: 'Vector animations',
    render: () => (
      <Shelf>
        <Example name="successAnimation">
          <Once source={animations.successAnimation} />
        </Example>
        <Example name="errorAnimation">
          <Once source={animations.errorAnimation} />
        </Example>
        <Example name="fennrowNoActivityAnimation" width={200} height={200}>
          <VectorAnimation source={animations.fennrowNoActivityAnimation} autoPlay loop />
        </Example>
        <Example name="braskNoActivityAnimation" width={200} height={200}>
          <VectorAnimation source={animations.braskNoActivityAnimation} autoPlay loop />
        </Example>
        <Example name="WinCelebrationAnimation, cover" width={195} height={422}>
          <VectorAnimation
            source={animations.WinCelebrationAnimation}
            autoPlay
            loop
            resizeMode="cover"
          />
        </Example>
      </Shelf>
    ),
  },
]
