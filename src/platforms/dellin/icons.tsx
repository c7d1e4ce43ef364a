import { Path, Rect } from 'react-native-svg'
import { defineIcon } from '@/icons/icon'
import { bolt, Canvas } from '../shared/drawings'

export const Dellin = defineIcon('Dellin', () => (
  <Canvas height={24} viewBox={[0, 0, 18, 24]} width={18}>
    <Rect fill="black" height={24} rx={4} width={18} />
    <Path
      d="M9 4l4 4.5L9 13 5 8.5zM2.8 12.4h2.6c0 5.4 7.2 5.4 7.2 0h2.6c0 9-12.4 9-12.4 0z"
      fill="white"
    />
  </Canvas>
))

export const Thunder = bolt('Thunder', [0, 0, 10, 24], 'M7.5 0L0 13.5h4L2.5 24 10 10H6z')
