import { Example, type GallerySection } from '@/utils/gallery'
import { AppGrid } from './AppGrid'

const apps = ['Stride', 'Peak', 'Pulse', 'A tracker with a long name'].map(label => ({
  name: label.toLowerCase().replace(/ /g, '-'),
  display: { label },
}))

export const sections: GallerySection[] = [
  {
    name: 'Tracker grid',
    render: () => (
      <Example name="connected, no longer connected, never connected" width={342}>
        <AppGrid
          apps={apps}
          onSelectApp={() => {}}
          userApps={[{ app: 'stride' }, { app: 'peak', isValid: false }]}
        />
      </Example>
    ),
  },
]
