import type { StoredChallenge } from '../world'
import { challengeBuilder, running } from './challengeBuilder'
import { pastChallenges, plainChallenges } from './plainChallenges'
import { byId, idOf, type Sample } from './sample'

export const createChallenges = (sample: Sample) =>
  byId([...currentChallenges(sample), ...plainChallenges(sample), ...pastChallenges(sample)])

/** Challenges of every kind and in every state. `participations.ts` lists those that Ann has joined. */
const currentChallenges = (sample: Sample) => {
  const challenge = challengeBuilder(sample)
  const days = (start: number, end: number) => ({
    start: start < 0 ? sample.daysAgo(-start, 0) : sample.daysAhead(start, 0),
    end: end < 0 ? sample.daysAgo(-end, 20) : sample.daysAhead(end, 20),
  })
  const race: Partial<StoredChallenge> = { challengeType: 'race', tags: ['race'] }
  const ofTeams: Partial<StoredChallenge> = { challengeType: 'teamChallenge', teamCapacity: 4 }
  const draw = {
    tags: ['instantWin'],
    registration: { user: true, canBeRestarted: true },
  }
  const paid: Partial<StoredChallenge> = {
    registration: { user: true, restrictionConfig: { method: 'paying' } },
  }
  const bay = `<img src="${sample.picture('covers/old-pier-sea.jpg?w=1200&h=500')}" alt="" width="1200" height="500" />`

  return [
    challenge(1, days(-6, 24), running(40_000), {
      en: ['Forty kilometres of spring', 'Run forty kilometres before the month ends.', 'Running'],
      fr: ['Quarante kilomètres de printemps', 'Courez quarante kilomètres ce mois-ci.', 'Course'],
      display: {
        highlight: true,
        highlightBackgroundImage: sample.picture('covers/highlight-forest.jpg'),
        en: { highlightCta: 'Join in' },
        fr: { highlightCta: 'Participer' },
      },
    }),
    challenge(
      2,
      days(-12, 12),
      { unit: 'distance', types: ['Swimming'], minDistance: 4_000 },
      {
        en: [
          'Cross the bay',
          'Swim the width of the bay, in as many lengths as you like.',
          'Swimming',
        ],
        fr: ['Traverser la baie', 'Nagez la largeur de la baie, à votre rythme.', 'Natation'],
        display: {
          en: {
            content: `<h3>Where we meet</h3><p>${bay}</p><p>On Saturdays at ten we swim together, from the old pier to the beach and back.</p>`,
          },
          fr: {
            content: `<h3>Où nous retrouver</h3><p>${bay}</p><p>Le samedi à dix heures, nous nageons ensemble, du vieux ponton à la plage et retour.</p>`,
          },
        },
      },
    ),
    challenge(
      3,
      days(-25, 9),
      { unit: 'points', minPoints: 300 },
      {
        en: ['Three hundred points', 'Every sport counts, every step too.', 'All sports'],
        fr: ['Trois cents points', 'Tous les sports comptent, les pas aussi.', 'Tous sports'],
      },
    ),
    challenge(4, days(10, 12), running(10_000), {
      en: ['Harbour 10K', 'Ten kilometres around the old harbour.', 'Race'],
      fr: ['10 km du port', 'Dix kilomètres autour du vieux port.', 'Course officielle'],
      ...race,
    }),
    challenge(
      5,
      days(-4, 6),
      { unit: 'distance', types: ['Cycling'], minDistance: 60_000 },
      {
        en: [
          'Sixty against the clock',
          'One ride of sixty kilometres, as fast as you can.',
          'Race',
        ],
        fr: [
          'Soixante contre la montre',
          'Une sortie de soixante kilomètres, au plus vite.',
          'Course officielle',
        ],
        ...race,
      },
    ),
    challenge(6, days(-9, 5), running(15_000), {
      en: [
        'Fifteen by the river',
        'Fifteen kilometres along the water, on a day you choose.',
        'Race',
      ],
      fr: [
        'Quinze au bord du fleuve',
        "Quinze kilomètres au fil de l'eau, le jour de votre choix.",
        'Course officielle',
      ],
      ...race,
    }),
    challenge(7, days(-33, -31), running(10_000), {
      en: ['Autumn 10K', 'The big ten kilometres of the club.', 'Race'],
      fr: ["10 km d'automne", 'Les grands dix kilomètres du club.', 'Course officielle'],
      ...race,
    }),
    challenge(8, days(-22, -20), running(21_000), {
      en: ['Half marathon of the hills', 'Twenty-one kilometres, none of them flat.', 'Race'],
      fr: [
        'Semi-marathon des collines',
        'Vingt et un kilomètres, pas un de plat.',
        'Course officielle',
      ],
      ...race,
    }),
    challenge(9, days(-3, 27), running(10_000), {
      en: ['Run for the shirt', 'Ten kilometres, and the shirt of the season is yours.', 'Running'],
      fr: [
        'Courir pour le maillot',
        'Dix kilomètres, et le maillot de la saison est à vous.',
        'Course',
      ],
      ...paid,
      products: [idOf('f', 1)],
    }),
    challenge(10, days(-2, 40), running(42_000), {
      en: ['Marathon in pieces', 'All 42 km of a marathon, cut to your size.', 'Running'],
      fr: ['Un marathon en morceaux', 'Les 42 km du marathon, découpés à votre taille.', 'Course'],
      display: {
        en: { rewardConditions: 'Every run of 2 km or more counts.' },
        fr: { rewardConditions: 'Chaque sortie de 2 km ou plus compte.' },
      },
      ...paid,
      products: [idOf('f', 2), idOf('f', 3), idOf('f', 4)],
    }),
    challenge(
      11,
      days(-1, 20),
      { unit: 'duration', minDuration: 18_000 },
      {
        en: [
          'Five hours outside',
          'Five hours in the open air. Entry is free, but places are few.',
          'All sports',
        ],
        fr: [
          'Cinq heures dehors',
          'Cinq heures au grand air. C’est gratuit, mais les places sont comptées.',
          'Tous sports',
        ],
        ...paid,
        products: [idOf('f', 5)],
      },
    ),
    challenge(
      12,
      days(-5, 25),
      { unit: 'points', minPoints: 500 },
      {
        en: [
          'The secret meeting',
          'For those who got the code at the spring meeting.',
          'With code',
        ],
        fr: [
          'La réunion secrète',
          'Pour celles et ceux qui ont reçu le code au printemps.',
          'Avec code',
        ],
        isCodeRestricted: true,
        code: 'SPRING',
        registration: { user: true, restrictionConfig: { method: 'code' } },
      },
    ),
    challenge(
      13,
      days(-8, 22),
      { unit: 'points', minPoints: 60 },
      {
        en: ['Lucky steps', 'Sixty points open the box. What is inside?', 'Instant win'],
        fr: [
          'Les pas de la chance',
          'Soixante points ouvrent la boîte. Que cache-t-elle ?',
          'Instant gagnant',
        ],
        ...draw,
      },
    ),
    challenge(
      14,
      days(-15, 15),
      { unit: 'points', minPoints: 50 },
      {
        en: ['The golden laces', 'Ninety pairs of golden laces are waiting.', 'Instant win'],
        fr: [
          "Les lacets d'or",
          "Quatre-vingt-dix paires de lacets d'or vous attendent.",
          'Instant gagnant',
        ],
        ...draw,
      },
    ),
    challenge(
      15,
      days(-3, 30),
      { unit: 'distance', minDistance: 200_000 },
      {
        en: [
          'Four friends, two hundred',
          'Found a team and cover two hundred kilometres together.',
          'Team',
        ],
        fr: [
          'Quatre amis, deux cents',
          'Fondez une équipe et parcourez deux cents kilomètres.',
          'Équipe',
        ],
        challengeType: 'teamChallenge',
        teamCapacity: 4,
      },
    ),
    challenge(
      16,
      days(-10, 18),
      { unit: 'points', minPoints: 3_000 },
      {
        en: ['Relay of the islands', 'Each team has an island to reach.', 'Team'],
        fr: ['Le relais des îles', 'Chaque équipe a une île à rejoindre.', 'Équipe'],
        challengeType: 'teamChallenge',
        teamCapacity: 4,
      },
    ),
    challenge(
      17,
      days(-14, 16),
      { unit: 'points', minPoints: 20_000 },
      {
        en: ['Office against office', 'Your whole team takes part at once.', 'Groups'],
        fr: ['Bureau contre bureau', "Toute votre équipe participe d'un coup.", 'Groupes'],
        registration: { group: true },
      },
    ),
    challenge(
      18,
      days(-60, 120),
      { unit: 'distance', noObjective: true },
      {
        en: [
          'Kilometres for the lifeboats',
          'Each kilometre gives ten cents to the lifeboat crews.',
          'Charity',
        ],
        fr: [
          'Des kilomètres pour les sauveteurs',
          'Chaque kilomètre donne dix centimes aux sauveteurs en mer.',
          'Solidaire',
        ],
        challengeType: 'charity',
      },
    ),
    challenge(
      19,
      days(-28, 30),
      { unit: 'distance', types: ['Cycling'], minDistance: 20_000, repeat: 5 },
      {
        en: ['Five rides for five trees', 'Every twenty kilometres plant a tree.', 'Charity'],
        fr: [
          'Cinq sorties, cinq arbres',
          'Vingt kilomètres de vélo plantent un arbre.',
          'Solidaire',
        ],
        challengeType: 'charity',
      },
    ),
    challenge(
      20,
      days(-40, 200),
      { unit: 'points', minPoints: 10 },
      {
        en: ['Your first ten points', 'Ten minutes of any sport are enough.', 'Beginners'],
        fr: [
          'Vos dix premiers points',
          'Dix minutes de sport, quel qu’il soit, suffisent.',
          'Débutants',
        ],
        slug: 'beginner-challenge-first-points',
      },
    ),
    challenge(21, days(8, 10), running(10_000), {
      en: ['City night run', 'Ten kilometres under the lamps. Your number comes by post.', 'Race'],
      fr: [
        'La nocturne',
        'Dix kilomètres sous les réverbères. Le dossard arrive par la poste.',
        'Course officielle',
      ],
      ...race,
      ...paid,
      products: [idOf('f', 6)],
    }),
    challenge(22, days(-50, -38), running(30_000), {
      en: ['Thirty before the rain', 'It rained in the end.', 'Running'],
      fr: ['Trente avant la pluie', 'Il a fini par pleuvoir.', 'Course'],
    }),
    challenge(
      23,
      days(14, 44),
      { unit: 'climb', minClimb: 1_500 },
      {
        en: [
          'Up the white mountain',
          'Fifteen hundred metres of climb, starting in two weeks.',
          'Climb',
        ],
        fr: [
          'Vers la montagne blanche',
          'Mille cinq cents mètres de montée, dans deux semaines.',
          'Dénivelé',
        ],
        display: {
          participants: false,
          en: { objective: 'From the valley to the summit' },
          fr: { objective: 'De la vallée au sommet' },
        },
      },
    ),
    challenge(
      24,
      days(-7, 35),
      { unit: 'points', minPoints: 1_000 },
      {
        en: [
          'A thousand with Northwind',
          'Our partner gives a bottle to everyone who arrives.',
          'Partner',
        ],
        fr: [
          'Mille avec Northwind',
          'Notre partenaire offre une gourde à chaque arrivée.',
          'Partenaire',
        ],
        isPromoted: true,
        customTagColor: '#E3582B',
        display: {
          promoteLogo: sample.picture('logos/northwind.png'),
          en: { promoteText: 'With Northwind' },
          fr: { promoteText: 'Avec Northwind' },
        },
      },
    ),
    challenge(25, days(6, 36), running(100_000), {
      en: [
        'A hundred in good company',
        'Gather your team now: the start is in a few days.',
        'Team',
      ],
      fr: [
        'Cent en bonne compagnie',
        'Formez votre équipe : le départ est dans quelques jours.',
        'Équipe',
      ],
      ...ofTeams,
    }),
    challenge(
      26,
      days(-12, 25),
      { unit: 'distance', noObjective: true },
      {
        en: ['As far as the team goes', 'No finish line: which team gets furthest?', 'Team'],
        fr: [
          "Aussi loin que l'équipe",
          "Pas de ligne d'arrivée : quelle équipe ira le plus loin ?",
          'Équipe',
        ],
        display: {
          en: { objective: 'As far as you can' },
          fr: { objective: 'Le plus loin possible' },
        },
        ...ofTeams,
      },
    ),
    challenge(
      27,
      days(-30, -16),
      { unit: 'distance', noObjective: true },
      {
        en: ['The fortnight of the crews', 'Two weeks in which every kilometre counted.', 'Team'],
        fr: ['La quinzaine des équipages', 'Deux semaines où chaque kilomètre a compté.', 'Équipe'],
        display: {
          en: { objective: 'As far as you can' },
          fr: { objective: 'Le plus loin possible' },
        },
        ...ofTeams,
      },
    ),
    challenge(28, days(5, 35), running(50_000), {
      en: ['Fifty along the coast', 'From lighthouse to lighthouse, at your pace.', 'Running'],
      fr: ['Cinquante le long de la côte', 'De phare en phare, à votre rythme.', 'Course'],
      isPromoted: true,
      display: {
        indexCover: undefined,
        en: { promoteText: 'The big run of the season' },
        fr: { promoteText: 'La grande course de la saison' },
      },
    }),
    challenge(
      29,
      { end: sample.daysAhead(60, 20) },
      { unit: 'points', minPoints: 2_000 },
      {
        en: [
          'Whenever you are ready',
          'Two thousand points, from the day you choose.',
          'All sports',
        ],
        fr: ['Quand vous voulez', 'Deux mille points, dès le jour de votre choix.', 'Tous sports'],
        isPromoted: true,
        display: {
          en: { promoteText: 'No starting gun for this one' },
          fr: { promoteText: 'Ici, pas de coup de pistolet' },
        },
      },
    ),
  ]
}
