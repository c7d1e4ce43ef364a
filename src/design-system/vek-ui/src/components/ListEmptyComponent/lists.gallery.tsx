import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { Listing } from '../Listing/Listing'
import { NoTeam } from '../NoTeam/NoTeam'
import { ListEmptyComponent } from './ListEmptyComponent'

const texts = {
  title: 'Nothing here yet',
  description: 'New things will show here soon.',
}

export const sections: GallerySection[] = [
  {
    name: 'Empty lists',
    render: () => (
      <Shelf>
        {(['Article', 'Challenge', 'Reward', 'Team', 'Feed'] as const).map(component => (
          <Example key={component} name={component} width={342}>
            <ListEmptyComponent component={component} {...texts} />
          </Example>
        ))}
        <Example name="NoTeam in a Listing" width={342}>
          <Listing>
            <NoTeam />
          </Listing>
        </Example>
      </Shelf>
    ),
  },
  {
    name: 'Placeholders',
    render: () => (
      <Shelf>
        <Example name="Feed" width={342}>
          <ListEmptyComponent component="Feed" loading hasPlaceHolder />
        </Example>
        <Example name="Article" width={342}>
          <ListEmptyComponent component="Article" loading hasPlaceHolder />
        </Example>
        <Example name="Article in the explorer">
          <ListEmptyComponent
            component="Article"
            loading
            hasPlaceHolder
            isExplorer
            cardWidth={171}
          />
        </Example>
      </Shelf>
    ),
  },
]
