import { DrawingExample, Shelf, type GallerySection } from '@/utils/gallery'
import { CoinIcon } from './CoinIcon'

export const sections: GallerySection[] = [
  {
    name: 'Rewards',
    render: () => (
      <Shelf>
        <DrawingExample name="CoinIcon">
          <CoinIcon />
        </DrawingExample>
      </Shelf>
    ),
  },
]
