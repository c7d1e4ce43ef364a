import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import {
  Finished,
  NotStarted,
  Started,
  StartedIndividualInfinite,
  StartedWithActivity,
} from './rankingViews'

const views = { NotStarted, Started, StartedWithActivity, StartedIndividualInfinite, Finished }

const Cards = () => (
  <Shelf>
    {Object.entries(views).map(([name, View]) => (
      <Example key={name} name={name} width={342}>
        <View onButtonPress={() => {}} progression="1,280 km" />
      </Example>
    ))}
  </Shelf>
)

export const sections: GallerySection[] = [{ name: 'Ranking card', render: () => <Cards /> }]
