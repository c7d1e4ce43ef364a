import type { ArticleCollection, ArticleTag } from '@/engine/utils/records'

import { idOf, type Sample, type Text } from './sample'
import { trainingPlan } from './trainingPlan'

export interface StoredArticle {
  id: number
  slug: string
  title: Text
  excerpt: Text
  /** HTML */
  content: Text
  /** ids of tags; the first one is shown */
  tags: number[]
  picture?: string
}

export type StoredTag = Pick<ArticleTag, 'id' | 'slug' | 'gradient'> & { description: Text }

export type StoredCollection = Pick<ArticleCollection, '_id' | 'wordpressTag' | 'isHighlighted'> & {
  name: string
  label: Text
  description: Text
}

const MOST_READ = 439
const TRAINING = 12
const FOOD = 34
const EVERYDAY = 56
const TEAM = 78

const topics: Record<number, { name: string; label: Text; colors: string[]; body: Text[] }> = {
  [MOST_READ]: {
    name: 'most-read',
    label: ['Most read', 'Les plus lus'],
    colors: ['#6A3DE8', '#B14BE0'],
    body: [
      [
        'Small steps last longer than big plans. Whoever moves a little every day keeps at it, and the rest follows by itself.',
        'Les petits pas durent plus longtemps que les grands projets. Qui bouge un peu chaque jour tient bon, et le reste suit tout seul.',
      ],
      [
        'Write down what you did, not what you wanted to do. After a month you will be surprised.',
        'Notez ce que vous avez fait, pas ce que vous vouliez faire. Au bout d’un mois, vous serez surpris.',
      ],
    ],
  },
  [TRAINING]: {
    name: 'training',
    label: ['Training', 'Entraînement'],
    colors: ['#2B5FE3', '#2A8BE0'],
    body: [
      [
        'Begin slowly: for the first ten minutes you should be able to talk without effort. Then find the pace that you could hold for an hour.',
        'Commencez doucement : pendant les dix premières minutes, vous devez pouvoir parler sans effort. Trouvez ensuite l’allure que vous pourriez tenir une heure.',
      ],
      [
        'Rest is a part of training. Leave a day between two hard sessions, and walk on that day.',
        'Le repos fait partie de l’entraînement. Laissez un jour entre deux séances dures, et marchez ce jour-là.',
      ],
    ],
  },
  [FOOD]: {
    name: 'food',
    label: ['Food', 'Nutrition'],
    colors: ['#1B8A3C', '#4F9F24'],
    body: [
      [
        'Eat something light two hours before you leave, and drink a glass of water. More is only needed after an hour of effort.',
        'Mangez léger deux heures avant de partir et buvez un verre d’eau. Il n’en faut plus qu’après une heure d’effort.',
      ],
      [
        'Afterwards your body likes what it knows: bread, fruit, an egg, some nuts.',
        'Ensuite, votre corps aime ce qu’il connaît : du pain, des fruits, un œuf, quelques noix.',
      ],
    ],
  },
  [EVERYDAY]: {
    name: 'everyday',
    label: ['Every day', 'Au quotidien'],
    colors: ['#D9431C', '#DE7612'],
    body: [
      [
        'Leave the bus one stop earlier, take the stairs, telephone on your feet. These minutes add up to kilometres.',
        'Descendez du bus un arrêt plus tôt, prenez l’escalier, téléphonez debout. Ces minutes finissent par faire des kilomètres.',
      ],
      [
        'Ask a colleague to come along. Nobody likes to let the other one wait in the rain.',
        'Demandez à un collègue de venir. Personne n’aime laisser l’autre attendre sous la pluie.',
      ],
    ],
  },
}

// Newest first, as the blog returns them.
const titles: [topic: number, en: string, fr: string][] = [
  [MOST_READ, 'Ten minutes that change your day', 'Dix minutes qui changent votre journée'],
  [TRAINING, 'Your first 5 km, week by week', 'Vos premiers 5 km, semaine après semaine'],
  [FOOD, 'What to eat before a morning run', 'Que manger avant une sortie matinale'],
  [EVERYDAY, 'Walking meetings: how to begin', 'Réunions en marchant : par où commencer'],
  [MOST_READ, 'Why slow running makes you faster', 'Pourquoi courir lentement rend plus rapide'],
  [TRAINING, 'Hills are your friends', 'Les côtes sont vos amies'],
  [FOOD, 'Water, tea or something else?', 'De l’eau, du thé ou autre chose ?'],
  [EVERYDAY, 'The stairs, a gym without a fee', 'L’escalier, une salle de sport gratuite'],
  [TRAINING, 'Swimming for those who run', 'La natation pour ceux qui courent'],
  [MOST_READ, 'Sleep: the training you forget', 'Le sommeil, cet entraînement oublié'],
  [FOOD, 'Three breakfasts for active people', 'Trois petits-déjeuners pour personnes actives'],
  [EVERYDAY, 'Cycling to work through the winter', 'Aller au travail à vélo tout l’hiver'],
  [TRAINING, 'How to warm up in five minutes', 'S’échauffer en cinq minutes'],
  [FOOD, 'Snacks that fit into a pocket', 'Des en-cas qui tiennent dans une poche'],
  [EVERYDAY, 'A lunch break in the open air', 'Une pause déjeuner au grand air'],
  [TRAINING, 'Your first race: the day before', 'Votre première course : la veille'],
  [MOST_READ, 'How many steps are enough?', 'Combien de pas suffisent ?'],
  [
    EVERYDAY,
    'Children who move, parents who follow',
    'Des enfants qui bougent, des parents qui suivent',
  ],
  [FOOD, 'Cooking for a whole team', 'Cuisiner pour toute une équipe'],
  [TRAINING, 'Stretching: before, after or never?', 'Étirements : avant, après ou jamais ?'],
  [EVERYDAY, 'Standing, sitting and everything between', 'Debout, assis et tout le reste'],
  [TRAINING, 'Trail running for beginners', 'Le trail pour débutants'],
  [FOOD, 'Salt, sugar and long distances', 'Sel, sucre et longues distances'],
  [EVERYDAY, 'The walk that ends the working day', 'La marche qui termine la journée de travail'],
  [TRAINING, 'When your knee hurts', 'Quand le genou fait mal'],
  [EVERYDAY, 'News from the club house', 'Des nouvelles du club'],
  [
    TRAINING,
    'Pulse &lt; 140 &amp; pace &gt; 6: it&#8217;s easy',
    'Pouls &lt; 140 &amp; allure &gt; 6 : c&#8217;est facile',
  ],
  [TRAINING, 'Intervals without a stopwatch', 'Le fractionné sans chronomètre'],
  [TRAINING, 'Breathing: nose or mouth?', 'Respirer par le nez ou la bouche ?'],
  [TRAINING, 'A strong back in three exercises', 'Un dos solide en trois exercices'],
  [TRAINING, 'From 5 km to 10 km', 'Passer de 5 à 10 km'],
  [TRAINING, 'Running in the heat', 'Courir quand il fait chaud'],
  [TRAINING, 'The long Sunday outing', 'La sortie longue du dimanche'],
  [TRAINING, 'Coming back after a break', 'Reprendre après une pause'],
  [TRAINING, 'Shoes: when to change them', 'Chaussures : quand les changer'],
  [TRAINING, 'Cadence on the bicycle', 'La cadence à vélo'],
  [TRAINING, 'A week of rest', 'Une semaine de repos'],
  [TRAINING, 'Training in pairs', 'S’entraîner à deux'],
  [TRAINING, 'The last kilometre', 'Le dernier kilomètre'],
  [MOST_READ, 'Morning or evening?', 'Le matin ou le soir ?'],
  [MOST_READ, 'Five habits of those who keep at it', 'Cinq habitudes de ceux qui tiennent bon'],
  [MOST_READ, 'What a pulse can tell you', 'Ce que dit votre pouls'],
  [MOST_READ, 'Rain is no excuse', 'La pluie n’est pas une excuse'],
  [MOST_READ, 'Moving at sixty', 'Bouger à soixante ans'],
  [MOST_READ, 'Music for the road 🎧', 'De la musique pour la route 🎧'],
  [MOST_READ, 'Sore muscles, and what helps', 'Les courbatures et leurs remèdes'],
  [MOST_READ, 'A goal for the spring', 'Un objectif pour le printemps'],
]

const WITH_PLAN = 1
const WITHOUT_PICTURE = 33
const PAGE_BUILDER = 7
const WITHOUT_TAG = 25
const WITH_REFERENCES = 26

const tips: Text[] = [
  ['Choose one thing to change, and only one.', 'Choisissez une chose à changer, une seule.'],
  [
    'Give it a day and an hour in your diary.',
    'Donnez-lui un jour et une heure dans votre agenda.',
  ],
  ['Tell your team how it went.', 'Racontez à votre équipe comment cela s’est passé.'],
]

const excerptWithReferences: Text = [
  '<p>Write &lt;easy&gt; in your diary &amp; mean it [&hellip;]</p>',
  '<p>Notez &lt;facile&gt; dans votre carnet &amp; tenez-vous-y [&hellip;]</p>',
]

export const createArticles = (sample: Sample) =>
  new Map(
    titles.map(([topic, en, fr], index): [string, StoredArticle] => {
      const { body } = topics[topic]!
      const paragraphs = (language: 0 | 1) =>
        // The first paragraph is the excerpt, which is shown above the content.
        body
          .slice(1)
          .map(text => `<p>${text[language]}</p>`)
          .join('\n') +
        (index === WITH_PLAN ? trainingPlan(sample, language) : '') +
        `\n<h2>${['For this week', 'Pour cette semaine'][language]}</h2>\n` +
        `<ul>${tips.map(tip => `<li>${tip[language]}</li>`).join('')}</ul>`
      const content = (language: 0 | 1) =>
        index === PAGE_BUILDER
          ? `<div class="et_pb_section"><div class="et_pb_row" style="padding: 0 20px">${paragraphs(language)}</div></div>`
          : paragraphs(language)
      const id = 126 - index
      const tags = index % 10 === 3 ? [topic, TEAM] : [topic]
      return [
        String(id),
        {
          id,
          slug: slugOf(en),
          title: [en, fr],
          excerpt:
            index === WITH_REFERENCES
              ? excerptWithReferences
              : [`<p>${body[0]![0]}</p>`, `<p>${body[0]![1]}</p>`],
          content: [content(0), content(1)],
          tags: index === WITHOUT_TAG ? [] : tags,
          picture:
            index === WITHOUT_PICTURE ? undefined : sample.picture(`articles/${slugOf(en)}.jpg`),
        },
      ]
    }),
  )

export const createArticleTags = () => {
  const tags: StoredTag[] = Object.entries(topics).map(([id, { name, label, colors }]) => ({
    id: Number(id),
    slug: name,
    description: label,
    gradient: { colors },
  }))
  tags.push({
    id: TEAM,
    slug: `team-${idOf('b', 11)}-en`,
    description: ['Harbour Runners', 'Harbour Runners'],
    gradient: { colors: ['#1B7F79', '#4EC5B1'] },
  })
  return new Map(tags.map(tag => [String(tag.id), tag]))
}

export const createCollections = () =>
  new Map(
    Object.entries(topics).map(([tag, { name, label }], index): [string, StoredCollection] => {
      const _id = idOf('9', index + 1)
      const description: Text = ['Advice from our coaches', 'Les conseils de nos coachs']
      const isHighlighted = Number(tag) === MOST_READ
      return [_id, { _id, name, label, description, wordpressTag: Number(tag), isHighlighted }]
    }),
  )

/**
 * Writes a title as WordPress does: emojis and other scripts are percent-encoded, in small letters.
 * A slug stays as it is.
 */
export const slugOf = (title: string) =>
  title
    .toLowerCase()
    .replace(/&#?\w+;/g, '')
    .replace(/[^a-z0-9%\u0080-\u{10ffff}]+/gu, '-')
    .replace(/^-|-$/g, '')
    .replace(/[\u0080-\u{10ffff}]+/gu, letters => encodeURIComponent(letters).toLowerCase())
