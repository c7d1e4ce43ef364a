import type { AnimationItem, LottiePlayer } from 'lottie-web'
import { useEffect, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import {
  loadAnimation,
  type VectorAnimationData,
  type VectorAnimationProps,
} from './vectorAnimationTypes'

export const VectorAnimation = ({
  autoPlay = false,
  loop = false,
  onFinish,
  ref,
  resizeMode = 'contain',
  source,
  style = { width: '100%', height: '100%' },
}: VectorAnimationProps) => {
  const box = useRef<View>(null)
  const player = useRef<AnimationItem>(undefined)
  const mayPlay = useRef(autoPlay)
  const finish = useRef(onFinish)
  useEffect(() => {
    finish.current = onFinish
  })

  useEffect(() => {
    let isGone = false
    // Without this, a loop would go on rendering on a covered screen.
    const sight = new IntersectionObserver(entries => {
      if (!entries.at(-1)?.isIntersecting) player.current?.pause()
      else if (mayPlay.current) player.current?.play()
    })
    // The player is loaded with the first animation that is shown.
    const start = ([{ default: lottie }, data]: [
      { default: LottiePlayer },
      VectorAnimationData,
    ]) => {
      if (isGone) return
      player.current = lottie.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        // A copy, since the player changes the object that it is given.
        animationData: structuredClone(data),
        autoplay: mayPlay.current,
        loop,
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      })
      player.current.addEventListener('complete', () => finish.current?.())
      if (loop) sight.observe(box.current as unknown as Element)
    }
    // Without a network, the player or the animation may fail to load. `onFinish` is then called at
    // once, so that nobody waits for the end.
    const skip = () => {
      if (!isGone && mayPlay.current && !loop) finish.current?.()
    }
    Promise.all([import('lottie-web/build/player/lottie_light'), loadAnimation(source)]).then(
      start,
      skip,
    )
    return () => {
      isGone = true
      sight.disconnect()
      player.current?.destroy()
      player.current = undefined
    }
  }, [source, loop, resizeMode])

  useImperativeHandle(ref, () => ({
    play: () => {
      mayPlay.current = true
      player.current?.goToAndPlay(0, true)
    },
  }))
  return <View ref={box} style={style} />
}
