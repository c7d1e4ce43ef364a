import type { DimensionValue } from 'react-native'
import { Path } from 'react-native-svg'
import { disc, drawing } from '@/design-system/vek-icons/drawing'
import { defineIcon, Surface } from '@/icons/icon'

export const KebabIcon = drawing(
  'KebabIcon',
  [1.5, 6.5, 11.5].map(y => disc(1.5, y, 1.5)).join(''),
  {
    viewBox: [3, 13],
  },
)

export const TeamsIcon = drawing(
  'TeamsIcon',
  `${disc(12, 7, 4)}${disc(4, 9.5, 2.6)}${disc(20, 9.5, 2.6)}M5.5 21v-2a6.5 6.5 0 0 1 13 0v2zM0 21v-3a4.5 4.5 0 0 1 5.5-4.4A8.5 8.5 0 0 0 3.8 21zM24 21v-3a4.5 4.5 0 0 0-5.5-4.4A8.5 8.5 0 0 1 20.2 21z`,
  { size: 16 },
)

/** A padlock. */
export const FullTeamIcon = drawing(
  'FullTeamIcon',
  `M6 10V6a6 6 0 0 1 12 0v4h1a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V12a2 2 0 0 1 2-2zM9 10h6V6a3 3 0 0 0-6 0z${disc(12, 17, 2)}`,
  { size: 13 },
)

export const CopiedIcon = drawing(
  'CopiedIcon',
  `${disc(12, 12, 12)}M5.5 12.5l4.5 4.5l8.5-8.5l-1.8-1.8l-6.7 6.7l-2.7-2.7z`,
  { size: 20 },
)

export const FreePlaceIcon = drawing(
  'FreePlaceIcon',
  `${disc(12, 12, 12)}${disc(12, 12, 10.8)}${disc(12, 9, 3.2)}M6.5 18a5.5 4.6 0 0 1 11 0z`,
  { size: 32 },
)

interface IllustrationProps {
  color: string
  width: DimensionValue
  height: DimensionValue
}

/** Three people above a field with a code. */
export const TeamCodeIllustration = defineIcon<IllustrationProps>(
  'TeamCodeIllustration',
  ({ color, height, width }) => (
    <Surface height={height} viewBox={[80, 75]} width={width}>
      <Path
        d={`${disc(15, 19, 7)}${disc(65, 19, 7)}M3 42a12 13 0 0 1 24 0zM53 42a12 13 0 0 1 24 0z`}
        fill={color}
        fillOpacity={0.45}
      />
      <Path d={`${disc(40, 11, 10)}M23 42a17 18 0 0 1 34 0z`} fill={color} />
      <Path
        d={`M8 48h64a8 8 0 0 1 8 8v11a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V56a8 8 0 0 1 8-8z${[16, 32, 48, 64].map(x => disc(x, 61.5, 4)).join('')}`}
        fill={color}
        fillRule="evenodd"
      />
    </Surface>
  ),
)
