import { challengeBuilder, running } from './challengeBuilder'
import type { Sample, Text } from './sample'

/** How many past challenges there are. Members who finished one have its badge. */
export const PAST_SEASONS = { standard: 38, races: 12 }

/** Number of the first of the ongoing plain challenges. */
export const FIRST_PLAIN = 31

/** Number of the first past challenge and race. */
export const FIRST_PAST = { standard: 101, race: 201 }

/** The day, counted back from today, on which a past race was run. */
export const pastRaceDay = (index: number) => 36 + index * 30

/** Free ongoing challenges, enough to give the list of open challenges a second page. */
export const plainChallenges = (sample: Sample) =>
  plainTitles.map(([en, fr], index) => {
    const points = 100 + 50 * (index % 6)
    const timeframe = {
      start: sample.daysAgo(2 + (index % 5), 0),
      end: sample.daysAhead(15 + index, 20),
    }
    return challengeBuilder(sample)(
      FIRST_PLAIN + index,
      timeframe,
      { unit: 'points', minPoints: points },
      {
        en: [en, `Collect ${points} points and take the badge home.`, 'All sports'],
        fr: [fr, `Gagnez ${points} points et emportez le badge.`, 'Tous sports'],
      },
    )
  })

export const pastChallenges = (sample: Sample) => [
  ...Array.from({ length: PAST_SEASONS.standard }, (_, index) => {
    const start = 40 + index * 10
    const week = index + 1
    return challengeBuilder(sample)(
      FIRST_PAST.standard + index,
      { start: sample.daysAgo(start, 0), end: sample.daysAgo(start - 9, 20) },
      { unit: 'points', minPoints: 20 },
      {
        en: [`Ten days, round ${week}`, 'Twenty points in ten days.', 'All sports'],
        fr: [`Dix jours, tour ${week}`, 'Vingt points en dix jours.', 'Tous sports'],
        ...(week === 30 && { display: { badge: undefined } }),
      },
    )
  }),
  ...Array.from({ length: PAST_SEASONS.races }, (_, index) => {
    const day = pastRaceDay(index)
    return challengeBuilder(sample)(
      FIRST_PAST.race + index,
      { start: sample.daysAgo(day, 0), end: sample.daysAgo(day, 20) },
      running(12_000),
      {
        en: [`Lake race ${index + 1}`, 'Twelve kilometres, once around the lake.', 'Race'],
        fr: [
          `Course du lac ${index + 1}`,
          'Douze kilomètres, un tour du lac.',
          'Course officielle',
        ],
        challengeType: 'race',
        tags: ['race'],
      },
    )
  }),
]

const plainTitles: Text[] = [
  ['Early bird', 'Lève-tôt'],
  ['Lunch break loop', 'La boucle de midi'],
  ['Stairs, not lifts', "L'escalier, pas l'ascenseur"],
  ['Weekend explorer', 'Explorer le week-end'],
  ['Bike to work', 'Au travail à vélo'],
  ['The long way home', 'Le chemin des écoliers'],
  ['Walk and talk', 'Marcher et parler'],
  ['Rain is no excuse', 'La pluie, et alors ?'],
  ['Ten parks', 'Dix parcs'],
  ['Slow Sunday', 'Dimanche tranquille'],
  ['Bridges of the city', 'Les ponts de la ville'],
  ['Before breakfast', 'Avant le petit déjeuner'],
  ['Sea air', "L'air marin"],
  ['Forest week', 'Semaine en forêt'],
  ['Two wheels only', 'Rien que deux roues'],
  ['Dog walkers', 'Promeneurs de chiens'],
  ['After the meeting', 'Après la réunion'],
  ['New shoes', 'Chaussures neuves'],
  ['Old town tour', 'Le tour de la vieille ville'],
  ['One more lap', 'Encore un tour'],
]
