import type { ChallengeConditions, ChallengeTexts } from '@/engine/utils/records'

import type { StoredChallenge } from '../world'
import { longTextsOf } from './challengeTexts'
import { idOf, type Sample } from './sample'

export const running = (minDistance: number): ChallengeConditions => ({
  unit: 'distance',
  types: ['Running'],
  minDistance,
})

type Texts = [title: string, excerpt: string, type: string]
type Details = Partial<Omit<StoredChallenge, '_id' | 'timeframe' | 'conditions'>> & {
  en: Texts
  fr: Texts
}

export const challengeBuilder =
  (sample: Sample) =>
  (
    number: number,
    timeframe: StoredChallenge['timeframe'],
    conditions: ChallengeConditions,
    { en, fr, display, ...fields }: Details,
  ): StoredChallenge => {
    const slug = fields.slug ?? slugOf(en[0])
    const kind = { ...fields, conditions }
    const english = { ...textsOf(en, slug), ...longTextsOf(kind, 0), ...display?.en }
    const french = { ...textsOf(fr, slug), ...longTextsOf(kind, 1), ...display?.fr }
    return {
      _id: idOf('d', number),
      name: en[0],
      tags: [],
      timeframe,
      conditions,
      registration: { user: true },
      isCodeRestricted: false,
      userCanRegister: true,
      leaderboard: { isApplicableToGeneralRanking: true },
      segmentation: { segments: [], identifiers: [] },
      ...fields,
      slug,
      display: {
        badge: sample.picture(`badges/${slug}.png`),
        cover: sample.picture(`covers/${slug}.jpg`),
        indexCover: sample.picture(`covers/${slug}-small.jpg`),
        rewardCover: sample.picture(`covers/${slug}-reward.jpg`),
        participants: true,
        finishers: true,
        ...english,
        ...display,
        en: english,
        fr: french,
      },
    }
  }

const textsOf = ([title, excerpt, type]: Texts, slug: string): ChallengeTexts => ({
  title,
  excerpt,
  type,
  share: `${title} - https://demo.example/challenges/${slug}`,
})

const slugOf = (title: string) =>
  title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
