import { challengeUtils } from '@/engine/utils'
import { i18n } from '@/i18n'
import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { ChallengeFeatured } from './ChallengeFeatured'
import { ChallengeInstantWinPrizes } from './ChallengeInstantWinPrizes'
import { Timeframe } from './Timeframe'

const display = { title: 'Spring challenge', highlightCta: 'Join in' }
const pictured = { ...display, highlightBackgroundImage: samplePicture('landscape-3') }
const asItIs = (text: string) => text

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()
const timeframes = {
  current: { start: inDays(-1), end: inDays(3) },
  future: { start: inDays(3), end: inDays(9) },
  past: { start: inDays(-9), end: inDays(-3) },
}

export const sections: GallerySection[] = [
  {
    name: 'Challenge widgets',
    render: () => (
      <Shelf>
        <Example name="banner with a picture" width={342}>
          <ChallengeFeatured challenge={{ display: pictured }} platform="fennrow" t={asItIs} />
        </Example>
        {['fennrow', 'marvo', 'yelk'].map(platform => (
          <Example key={platform} name={`banner with the gradient of ${platform}`} width={342}>
            <ChallengeFeatured challenge={{ display }} platform={platform} t={asItIs} width={300} />
          </Example>
        ))}
        {Object.entries(timeframes).map(([readableTimeframe, timeframe]) => (
          <Example key={readableTimeframe} name={`tile, ${readableTimeframe}`} width={342}>
            <Timeframe
              cardStyle={null}
              challenge={{ readableTimeframe }}
              contentStyle={null}
              getLiteralTimeframe={() =>
                challengeUtils.getChallengeTimeframeLiteral({ ...timeframe, t: i18n.t })
              }
              hasTitle
            />
          </Example>
        ))}
        <Example name="prizes" width={342}>
          <ChallengeInstantWinPrizes prizes={{ total: 10, won: 3 }} />
        </Example>
      </Shelf>
    ),
  },
]
