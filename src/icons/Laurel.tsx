import { G, Path } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'
import { laurelLeaves, outlines } from './outlines'

/** A laurel wreath in greens of its own, open at the top. */
export const Laurel = defineIcon<IconProps>(
  'Laurel',
  ({ width = 174, height = 121, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[174, 121]} style={style}>
      {drawBranch('#79AA41', '#8AC054')}
      <G transform="translate(174 0) scale(-1 1)">{drawBranch('#8AC054', '#9ED36A')}</G>
    </Surface>
  ),
)

const drawBranch = (stem: string, leaves: string) => (
  <>
    <Path d={outlines.laurelStem} fill={stem} />
    {laurelLeaves.map(outline => (
      <Path key={outline} d={outline} fill={leaves} />
    ))}
  </>
)
