import LottieView from 'lottie-react-native'
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import {
  loadAnimation,
  type VectorAnimationData,
  type VectorAnimationProps,
  type VectorAnimationSource,
} from './vectorAnimationTypes'

export const VectorAnimation = ({
  autoPlay = false,
  loop = false,
  onFinish,
  ref,
  source,
  style = { width: '100%', height: '100%' },
  ...rest
}: VectorAnimationProps) => {
  const player = useRef<LottieView>(null)
  const data = useAnimationData(source)
  const [isAskedEarly, setIsAskedEarly] = useState(false)
  useImperativeHandle(ref, () => ({
    play: () => {
      if (!player.current) setIsAskedEarly(true)
      player.current?.reset()
      player.current?.play()
    },
  }))
  if (!data) return <View style={style} />
  return (
    <LottieView
      {...rest}
      ref={player}
      source={data}
      autoPlay={autoPlay || isAskedEarly}
      loop={loop}
      style={style}
      // Also called when `play` cancels a run that has not finished.
      onAnimationFinish={isCancelled => {
        if (!isCancelled) onFinish?.()
      }}
    />
  )
}

/**
 * Returns `undefined` until a packaged animation is loaded. It is part of a phone's bundle, so that
 * takes only a moment.
 */
const useAnimationData = (source: VectorAnimationSource) => {
  const [loaded, setLoaded] = useState<{ source: unknown; data: VectorAnimationData }>()
  useEffect(() => {
    if (typeof source === 'function')
      void loadAnimation(source).then(data => setLoaded({ source, data }))
  }, [source])
  if (typeof source !== 'function') return source
  return loaded?.source === source ? loaded.data : undefined
}
