import { Circle, Path } from 'react-native-svg'
import { defineIcon, Surface } from '@/icons/icon'
import { readableOn } from '@/theme'
import { outlines } from './outlines'

interface ShareDrawingProps {
  width?: number
  height?: number
  circleColor?: string
}

const shareDrawing = (name: string, outline: string) =>
  defineIcon<ShareDrawingProps>(name, ({ width = 32, height = 32, circleColor = '#000000' }) => (
    <Surface width={width} height={height} viewBox={[32, 32]}>
      <Circle cx={16} cy={16} r={16} fill={circleColor} />
      <Path d={outline} fill={readableOn(circleColor)} fillRule="evenodd" />
    </Surface>
  ))

/** The share symbol of the operating system, on a disc. */
export const ShareIOS = shareDrawing('ShareIOS', outlines.shareIOS)
export const ShareAndroid = shareDrawing('ShareAndroid', outlines.shareAndroid)
