import LottieView from 'lottie-react-native'
import { useImperativeHandle, useRef } from 'react'
import { readAnimation, type VectorAnimationProps } from './vectorAnimationTypes'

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
  useImperativeHandle(ref, () => ({
    play: () => {
      player.current?.reset()
      player.current?.play()
    },
  }))
  return (
    <LottieView
      {...rest}
      ref={player}
      source={readAnimation(source)}
      autoPlay={autoPlay}
      loop={loop}
      style={style}
      // Starting again ends the run before it.
      onAnimationFinish={isCancelled => {
        if (!isCancelled) onFinish?.()
      }}
    />
  )
}
