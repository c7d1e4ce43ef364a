import { useCallback, useEffect, useState } from 'react'
import { useWindowDimensions, type LayoutChangeEvent, type ScaledSize } from 'react-native'
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { springConfig } from '@/utils/springConfig'
import { imageTypes, type ImageType } from './shareTargets'

/**
 * The box around the card that is captured. It animates between formats, and knows when the card is
 * ready to be captured.
 */
export const usePreviewBox = () => {
  const [shape, setShape] = useState<ImageType>(imageTypes.PORTRAIT)
  const size = getPreviewSizes(useWindowDimensions())[shape]
  const [width, isWidthReached] = useSide(size.width)
  const [height, isHeightReached] = useSide(size.height)
  const style = useAnimatedStyle(() => ({ height: height.value, width: width.value }))

  const [layout, setLayout] = useState({ height: 0, width: 0 })
  const [awaitedPictures, setAwaitedPictures] = useState(0)
  const isReady =
    isWidthReached &&
    isHeightReached &&
    awaitedPictures === 0 &&
    Math.abs(layout.width - size.width) <= 1 &&
    Math.abs(layout.height - size.height) <= 1

  const [tellReady, setTellReady] = useState<() => void>()
  useEffect(() => {
    if (isReady) tellReady?.()
  }, [isReady, tellReady])

  /** Resolves when the card has its new shape, or never if another shape is requested first. */
  const takeShape = async (next: ImageType) => {
    setShape(next)
    await new Promise<void>(resolve => setTellReady(() => resolve))
    // The card renders once more after its last layout.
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

/** Animates a side of the box to each new length, and tells whether it has reached it. */
const useSide = (length: number) => {
  const side = useSharedValue(length)
  const [reached, setReached] = useState(length)
  useEffect(() => {
    side.value = withSpring(length, SPRING, isFinished => {
      if (isFinished) scheduleOnRN(setReached, length)
    })
  }, [length, side])
  return [side, reached === length] as const
}

/** The spring stops as soon as its movement is no longer visible, since the share waits for it. */
const SPRING = { ...springConfig(), energyThreshold: 1e-5 }

const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

const getPreviewSizes = (
  window: ScaledSize,
): Record<ImageType, { height: number; width: number }> => {
  const height = window.height / 1.9
  // Otherwise the square would reach below the list of targets in a low window.
  const width = Math.min(0.9 * window.width, height)
  return {
    [imageTypes.PORTRAIT]: { height, width: height / (16 / 9) },
    [imageTypes.LANDSCAPE]: { height: width / 1.5, width },
    [imageTypes.SQUARE]: { height: width, width },
  }
}
