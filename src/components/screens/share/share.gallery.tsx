import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { FinisherCrown } from './FinisherCrown'
import { FinisherImage } from './FinisherImage'
import { SocialIcons } from './SocialIcons'

const stats = { chrono: '00:52:7', objective: '10 km', totalFinishers: 45, userRanking: 12 }
const result = { category: { count: 9, rankDesc: 2 }, count: 45, rankDesc: 12, score: 3127 }

const cards = {
  crown: () => (
    <FinisherCrown
      completeBackground={require('@/assets/img/laurel.png')}
      firstName="Ann"
      lastName="Lee"
      result={{ ...result, firstName: 'Ann' }}
    />
  ),
  photo: () => (
    <FinisherImage {...stats} backgroundImage={samplePicture('cover')} hasFullBackground />
  ),
  badge: () => <FinisherImage {...stats} backgroundImage={samplePicture('badge')} />,
}

const shapes = {
  portrait: { height: 384, width: 216 },
  square: { height: 270, width: 270 },
  landscape: { height: 180, width: 270 },
}

const Cards = () => (
  <Shelf>
    {Object.entries(cards).flatMap(([name, Card]) =>
      Object.entries(shapes).map(([shape, size]) => (
        <Example key={name + shape} name={`${name}, ${shape}`} {...size}>
          <Card />
        </Example>
      )),
    )}
  </Shelf>
)

const Marks = () => (
  <Shelf>
    {Object.entries(SocialIcons).map(([name, Icon]) => (
      <Example key={name} ground="#808080" height={48} name={name} width={48}>
        <Icon />
      </Example>
    ))}
  </Shelf>
)

export const sections: GallerySection[] = [
  { name: 'Share cards', render: () => <Cards /> },
  { name: 'Social icons', render: () => <Marks /> },
]
