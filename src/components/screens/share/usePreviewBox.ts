import { useCallback, useEffect, useState } from 'react'
import { Dimensions, type LayoutChangeEvent } from 'react-native'
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { springConfig } from '@/utils/springConfig'
import { imageTypes, type ImageType } from './shareTargets'

/** The box that is captured: it springs from shape to shape, and knows when it is fit for a picture. */
export const usePreviewBox = () => {
  const [sizes] = useState(getPreviewSizes)
  const [size, setSize] = useState(sizes[imageTypes.PORTRAIT])
  const width = useSharedValue(size.width)
  const height = useSharedValue(size.height)
  const style = useAnimatedStyle(() => ({ height: height.value, width: width.value }))

  const [movingSides, setMovingSides] = useState(0)
  const [layout, setLayout] = useState({ height: 0, width: 0 })
  const [awaitedPictures, setAwaitedPictures] = useState(0)
  const isReady =
    movingSides === 0 &&
    awaitedPictures === 0 &&
    Math.abs(layout.width - size.width) <= 1 &&
    Math.abs(layout.height - size.height) <= 1

  const [tellReady, setTellReady] = useState<() => void>()
  useEffect(() => {
    if (isReady) tellReady?.()
  }, [isReady, tellReady])

  /** Never ends when another shape is asked for first. */
  const takeShape = async (shape: ImageType) => {
    const next = sizes[shape]
    if (next !== size) {
      const countRest = () => setMovingSides(count => count - 1)
      const onEnd = (isFinished?: boolean) => {
        'worklet'
        if (isFinished) scheduleOnRN(countRest)
      }
      setSize(next)
      setMovingSides(2)
      width.value = withSpring(next.width, SPRING, onEnd)
      height.value = withSpring(next.height, SPRING, onEnd)
    }
    await new Promise<void>(resolve => setTellReady(() => resolve))
    // The card answers its last layout with one more drawing.
    await nextFrame()
    await nextFrame()
  }

  const awaitPicture = useCallback(() => {
    setAwaitedPictures(count => count + 1)
    return () => setAwaitedPictures(count => count - 1)
  }, [])
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout)

  return { awaitPicture, onLayout, style, takeShape }
}

/** At rest once the eye sees no more movement, since the share waits for that. */
const SPRING = { ...springConfig(), energyThreshold: 1e-5 }

const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

const getPreviewSizes = (): Record<ImageType, { height: number; width: number }> => {
  const window = Dimensions.get('window')
  const height = window.height / 1.9
  // In a low window the square would reach under the list.
  const width = Math.min(0.9 * window.width, height)
  return {
    [imageTypes.PORTRAIT]: { height, width: height / (16 / 9) },
    [imageTypes.LANDSCAPE]: { height: width / 1.5, width },
    [imageTypes.SQUARE]: { height: width, width },
  }
}
