import { Thunder } from '@/icons'
import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { ConnectedAppsStrip } from '../ConnectedAppsStrip/ConnectedAppsStrip'
import { VekButton } from '../VekButton/VekButton'
import { FeedCartridge } from './FeedCartridge'

const KINDS =
  'challenge challenge_infinite ranking team reward bonus phonestep app leave Running'.split(' ')
const picture = samplePicture('badge')
const buttons = ['Share', '', 'Open'].map(
  title => title && <VekButton key={title} title={title} onPress={() => {}} />,
)
const apps = ['googlefit', 'vandrel', 'withings', 'stride', 'peak'].map(name => ({ name }))

export const sections: GallerySection[] = [
  {
    name: 'Feed cartridges',
    render: () => (
      <Shelf>
        <Example name="every picto" width={342}>
          {KINDS.map(type => (
            <FeedCartridge key={type} appName="googlefit" title={type} type={type} />
          ))}
          <FeedCartridge isValid={false} text="Not counted" title="Cycling" type="Cycling" />
          <FeedCartridge
            isLight
            smallText
            smallTitle
            text="Small and light"
            title="A drawing"
            type={<Thunder color="#1278A7" />}
          />
        </Example>
        <Example name="a picture won three times, a caption" width={342}>
          <FeedCartridge
            completionCounter={3}
            picture={picture}
            title="Spring run"
            type="challenge"
            withPicture
          />
          <FeedCartridge
            backgroundContent="15 € off"
            isMultiShapePicture
            picture={picture}
            title="A reward"
            type="reward"
            withBackground
          />
        </Example>
        <Example name="a ranking, buttons, a link that lights up" width={342}>
          <FeedCartridge
            bgUrl={samplePicture('landscape')}
            bottomButtons={buttons}
            ranking="2nd of 14"
            title="March"
            type="ranking"
            withBackgroundImage
          />
          <FeedCartridge
            hoverStyle={{ boxShadow: '0 4px 15px 0 rgba(0, 0, 0, 0.3)' }}
            href="#"
            onClick={() => {}}
            title="Hill Walkers"
            type="team"
          />
        </Example>
        <Example name="wide" width={640}>
          <FeedCartridge
            bgUrl={samplePicture('landscape')}
            bottomButtons={buttons}
            isMobile={false}
            picture={picture}
            ranking="2nd of 14"
            title="March"
            type="ranking"
            withBackgroundImage
            withPicture
          />
        </Example>
      </Shelf>
    ),
  },
  {
    name: 'Connected apps',
    render: () => (
      <Shelf>
        <Example name="none" width={300}>
          <ConnectedAppsStrip apps={[]} textEmpty="No app connected" />
        </Example>
        <Example name="loading" width={300}>
          <ConnectedAppsStrip loading />
        </Example>
        <Example name="narrow" width={220}>
          <ConnectedAppsStrip apps={apps}>Your apps</ConnectedAppsStrip>
        </Example>
        <Example name="five apps" width={300} height={130}>
          <ConnectedAppsStrip apps={apps}>Your apps</ConnectedAppsStrip>
        </Example>
      </Shelf>
    ),
  },
]
