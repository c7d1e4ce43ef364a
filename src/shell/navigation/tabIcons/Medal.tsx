import { Circle, Path } from 'react-native-svg'
import { defineIcon, Surface } from '@/icons/icon'
import type { DrawingProps } from '@/design-system/vek-icons/drawing'

interface MedalProps extends DrawingProps {
  /** Puts the medal on a golden disc, in white with black outlines. */
  withBackground?: boolean
}

/** A ribbon over a disc with a star. */
export const Medal = defineIcon<MedalProps>(
  'Medal',
  ({ color = '#fff', width = '170%', height = '170%', withBackground = false }) => (
    <Surface width={width} height={height} viewBox={[50, 50]}>
      {withBackground ? (
        <>
          <Circle cx={25} cy={25} r={24.5} fill="#FFC83E" stroke="black" />
          <Path d={ribbon} fill="white" stroke="black" />
          <Path d={disc} fill="white" stroke="black" strokeWidth={1.5} />
          <Path d={star} fill="white" stroke="black" />
        </>
      ) : (
        <>
          <Path d={ribbon} fill={color} />
          <Path d={disc + star} fill={color} fillRule="evenodd" />
        </>
      )}
    </Surface>
  ),
)

const ribbon = 'M15 9.5H22L25 14.5L28 9.5H35L29.5 19.2A11 11 0 0 0 20.5 19.2Z'
const disc = 'M25 19.3A10 10 0 1 1 25 39.3A10 10 0 1 1 25 19.3Z'
const star =
  'M25.00 23.30L26.53 27.20L30.71 27.45L27.47 30.10L28.53 34.15L25.00 31.90L21.47 34.15L22.53 30.10L19.29 27.45L23.47 27.20Z'
