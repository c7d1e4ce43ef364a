import type { ActivityGradients } from '@/engine/utils/records'

type Picture = (name: string) => string

const gradients: Record<string, [light: [string, string], dark: [string, string]]> = {
  walking: [
    ['#7ED6A5', '#2BA84A'],
    ['#1F6B3A', '#12401F'],
  ],
  wheelchair: [
    ['#7ED6A5', '#2BA84A'],
    ['#1F6B3A', '#12401F'],
  ],
  hiking: [
    ['#BBD57A', '#6F9A2B'],
    ['#4C6B1D', '#2C3F10'],
  ],
  running: [
    ['#FFB36B', '#E3582B'],
    ['#93391B', '#57200E'],
  ],
  treadmill: [
    ['#FFB36B', '#E3582B'],
    ['#93391B', '#57200E'],
  ],
  cycling: [
    ['#8AB6FF', '#2B5FE3'],
    ['#1C3F99', '#10255C'],
  ],
  indoorcycling: [
    ['#8AB6FF', '#2B5FE3'],
    ['#1C3F99', '#10255C'],
  ],
  swimming: [
    ['#83E0EA', '#1A9CB0'],
    ['#11636F', '#0A3B43'],
  ],
  workout: [
    ['#D3A4F5', '#8A3FD1'],
    ['#572687', '#331551'],
  ],
  yoga: [
    ['#F7AFCB', '#D1477F'],
    ['#872C51', '#511A30'],
  ],
}

export const createGradients = (): ActivityGradients =>
  Object.fromEntries(
    Object.entries(gradients).flatMap(([sport, [light, dark]]) => [
      [sport, light],
      [`${sport}-dark`, dark],
    ]),
  )

/** Article topics by edition and country. */
export const createTopics = () => {
  const collections = [{ id: 12 }, { id: 34 }, { id: 56 }]
  const countries = { fr: { collections }, uk: { collections }, au: { collections } }
  return { fennrow: countries, brask: countries, lottel: countries, marvo: countries }
}

interface Slide {
  image: string
  /** Translation key, like all texts of the cards. */
  title: string
  titleStyle?: Record<string, string | number>
  cardComponent?: string
  cardParams?: Record<string, string | number>
}

/** The slides of the landing: one list for an edition, or one for each of its countries. */
export const createLanding = (picture: Picture) => {
  const slides = createSlides(picture)
  const { challenge, reward, article, activity, image, plain } = slides
  const all = Object.values(slides)
  const challengeOf = (sport: 'ride' | 'swim') => ({
    ...challenge,
    image: picture(`landing/challenge-${sport}.jpg?w=600&h=800`),
    cardParams: {
      ...challenge.cardParams,
      cardTitle: `landing.card.${sport}.title`,
      objective: `landing.card.${sport}.objective`,
    },
  })
  return {
    brask: [challengeOf('ride'), ...all.slice(1)],
    fennrow: {
      gb: [challenge, reward, activity],
      fr: [activity, article, reward, plain],
      au: [image],
      br: [challenge, article],
      ro: [activity, challenge],
    },
    lottel: { fr: [challengeOf('swim'), activity, reward] },
    marvo: all,
    dellin: [challenge, article],
    pembly: [activity, challenge],
    corvid: [challenge, activity],
    yelk: all,
    morvish: [article, challenge],
    ostrel: [challenge, activity],
    jundle: { us: [challenge, activity, plain] },
    vasken: [activity, article],
    gallivo: [challenge, article, activity],
  }
}

const createSlides = (picture: Picture) =>
  ({
    challenge: {
      image: picture('landing/challenge.jpg?w=600&h=800'),
      title: 'landing.slide.challenge',
      cardComponent: 'ChallengeCard',
      cardParams: {
        cardTitle: 'landing.card.challenge.title',
        objective: 'landing.card.challenge.objective',
        progression: 'landing.card.challenge.progression',
        challengeProviderLogo: picture('logos/demo.png?w=200&h=200'),
      },
    },
    reward: {
      image: picture('landing/reward.jpg?w=600&h=800'),
      title: 'landing.slide.reward',
      cardComponent: 'RewardCard',
      cardParams: {
        brandName: 'landing.card.reward.brand',
        cardTitle: 'landing.card.reward.title',
        reward: 'landing.card.reward.price',
        rewardProviderLogo: picture('logos/alder-sports.png?w=200&h=200'),
      },
    },
    article: {
      image: picture('landing/article.jpg?w=600&h=800'),
      title: 'landing.slide.article',
      cardComponent: 'ArticleCard',
      cardParams: { cardTitle: 'landing.card.article.title' },
    },
    activity: {
      image: picture('landing/activity.jpg?w=600&h=800'),
      title: 'landing.slide.activity',
      cardComponent: 'ActivityCard',
      cardParams: {
        activityTypeTitle: 'landing.card.activity.type',
        activityData: 'landing.card.activity.data',
        type: 'running',
        points: 120,
      },
    },
    image: {
      image: picture('landing/club.jpg?w=600&h=800'),
      title: 'landing.slide.image',
      cardComponent: 'ImageCard',
      cardParams: { imageUrl: picture('landing/club-badge.png?w=600&h=600') },
    },
    plain: {
      image: picture('landing/start.jpg?w=600&h=800'),
      title: 'landing.slide.plain',
      titleStyle: { fontSize: 28 },
    },
  }) satisfies Record<string, Slide>
