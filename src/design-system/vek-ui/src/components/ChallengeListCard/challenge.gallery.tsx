import { Example, missingPicture, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { ChallengeListCard } from './ChallengeListCard'

const infos = [
  { title: 'Objective', value: '120 km', valueColor: '#FFC72F' },
  { title: 'Ends in', value: '3 days', valueColor: '#FFC72F' },
]
const long = 'Around the whole world together, by bicycle, on foot and in a boat before summer ends'

export const sections: GallerySection[] = [
  {
    name: 'Challenge cards',
    render: () => (
      <Shelf>
        <Example name="picture, logo and tag" width={342} height={260}>
          <ChallengeListCard
            title="Spring challenge"
            subtitle="Every step counts"
            backgroundUri={`${samplePicture('landscape-2')}?w=684&h=400`}
            logoUri={samplePicture('logo')}
            backgroundColor="#1278a7"
            infos={infos}
            tag={{ text: 'Team', bgColor: '#e94930', padding: '4px 10px', borderRadius: '8px' }}
            onPress={() => {}}
            href="#challenge"
          />
        </Example>
        <Example name="title of two lines" width={342} height={260}>
          <ChallengeListCard
            title={long}
            subtitle="Hidden"
            backgroundUri={`${samplePicture('landscape-3')}?w=684&h=400`}
            infos={infos}
          />
        </Example>
        <Example name="multilineTitle" width={342} height={260}>
          <ChallengeListCard
            title={long}
            subtitle="Every step counts"
            multilineTitle
            backgroundColor="#6E56E3"
            infos={infos}
            tag={{ text: 'Blurred', bgColor: '#ffffff40', padding: '4px 10px', blurValue: 5 }}
          />
        </Example>
        <Example name="picture that fails, large sizes" width={342} height={260}>
          <ChallengeListCard
            title="Spring challenge"
            subtitle="Every step counts"
            backgroundUri={missingPicture()}
            isMobile={false}
            infos={infos}
          />
        </Example>
      </Shelf>
    ),
  },
]
