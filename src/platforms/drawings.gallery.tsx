import type { ComponentType } from 'react'
import { View } from 'react-native'
import { useTheme } from '@/theme'
import { DrawingExample, Shelf, type GallerySection } from '@/utils/gallery'
import * as corvid from './corvid/icons'
import * as dellin from './dellin/icons'
import * as gallivo from './gallivo/icons'
import * as jundle from './jundle/icons'
import * as morvish from './morvish/icons'
import * as pembly from './pembly/icons'
import type { BadgeProps } from './shared/drawings'

const drawings = Object.entries({ dellin, pembly, corvid, morvish, jundle, gallivo }).flatMap(
  ([edition, set]) =>
    Object.entries(set).map(([name, Drawing]) => ({
      edition,
      name,
      Drawing: Drawing as ComponentType<BadgeProps>,
    })),
)

const badges = ['RunnerBadge', 'Hiker', 'Footprints', 'Running', 'Walking']
const withoutColor = ['Tickets', 'Bookshelf', 'House']

const badgeForms: Record<string, BadgeProps> = {
  valid: { isValid: true },
  'not valid': {},
  bare: { withContainer: false },
}

const Drawings = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      {drawings.flatMap(({ Drawing, edition, name }) =>
        Object.entries<BadgeProps>(badges.includes(name) ? badgeForms : { '': {} }).map(
          ([form, inputs]) => (
            <DrawingExample
              key={edition + name + form}
              ground={form === 'bare' || name === 'DistancePins' ? '#1278A7' : undefined}
              name={`${edition} ${name} ${form}`.trim()}
            >
              <View style={{ height: 40, width: 40 }}>
                <Drawing
                  {...inputs}
                  color={withoutColor.includes(name) ? colors.black : undefined}
                />
              </View>
            </DrawingExample>
          ),
        ),
      )}
    </Shelf>
  )
}

export const sections: GallerySection[] = [{ name: 'Edition drawings', render: () => <Drawings /> }]
