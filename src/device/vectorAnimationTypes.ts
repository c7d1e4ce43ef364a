import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The Lottie JSON that the players of phone and browser read. Times are in frames. */
export interface VectorAnimationData {
  v: string
  fr: number
  ip: number
  op: number
  w: number
  h: number
  ddd?: number
  assets: object[]
  layers: object[]
}

/** Editions package `() => import('….json')`: an animation is large, and most starts show none. */
export type VectorAnimationSource =
  VectorAnimationData | (() => Promise<{ default: VectorAnimationData }>)

export const loadAnimation = async (source: VectorAnimationSource): Promise<VectorAnimationData> =>
  typeof source === 'function' ? (await source()).default : source

export interface VectorAnimationHandle {
  /** Plays from the start. */
  play: () => void
}

export interface VectorAnimationProps {
  source: VectorAnimationSource
  autoPlay?: boolean
  loop?: boolean
  resizeMode?: 'contain' | 'cover'
  /** Called when an animation that does not loop has reached its end. */
  onFinish?: () => void
  /** Without one the animation fills its parent. */
  style?: StyleProp<ViewStyle>
  ref?: Ref<VectorAnimationHandle>
}
