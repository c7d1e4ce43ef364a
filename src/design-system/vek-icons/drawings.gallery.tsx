import type { ComponentType } from 'react'
import { useTheme } from '@/theme'
import { DrawingExample, Shelf, type GallerySection } from '@/utils/gallery'
import * as drawings from '.'
import type { DrawingProps } from './drawing'
import * as sports from './sports'

const { Wheelchair, ShareAndroid, ShareIOS, ...others } = drawings
const small = Object.entries(others).filter(([name]) => !(name in sports))

const Drawings = ({ of, size }: { of: [name: string, drawing: object][]; size?: number }) => {
  const { colors } = useTheme()
  return (
    <Shelf>
      {of.map(([name, drawing]) => {
        const Drawing = drawing as ComponentType<DrawingProps>
        return (
          <DrawingExample key={name} name={name}>
            <Drawing color={colors.black} width={size} height={size} />
          </DrawingExample>
        )
      })}
    </Shelf>
  )
}

const ShareDrawings = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      {[colors.primary, colors.yellow].map(color => (
        <Shelf key={color}>
          <DrawingExample name="ShareIOS">
            <ShareIOS circleColor={color} />
          </DrawingExample>
          <DrawingExample name="ShareAndroid">
            <ShareAndroid circleColor={color} />
          </DrawingExample>
        </Shelf>
      ))}
    </Shelf>
  )
}

export const sections: GallerySection[] = [
  {
    name: 'Sport drawings',
    render: () => <Drawings of={Object.entries({ ...sports, Wheelchair })} size={28} />,
  },
  { name: 'Small drawings', render: () => <Drawings of={small} size={24} /> },
  { name: 'Share drawings', render: () => <ShareDrawings /> },
]
