import type { StoredChallenge } from '../world'
import type { Text } from './sample'

/** The texts at the end of a challenge's page, by the kind of challenge. */
export const longTextsOf = (
  {
    challengeType,
    conditions,
    tags,
  }: Pick<StoredChallenge, 'challengeType' | 'conditions' | 'tags'>,
  language: 0 | 1,
) => {
  const { how, prize } =
    kinds[tags?.includes('instantWin') ? 'draw' : (challengeType ?? '')] ?? plain
  return {
    content: `<h3>${heading[language]}</h3><p>${how[language]}</p>`,
    rewardName: prize[language],
    rewardConditions: (rules[conditions?.types?.[0] ?? ''] ?? anySport)[language],
  }
}

interface Kind {
  how: Text
  prize: Text
}

const heading: Text = ['How it works', 'Comment ça marche']

const plain: Kind = {
  how: [
    'Join, and move when and where it suits you. Your activities add up by themselves, whether they come from your phone or from your watch.',
    'Inscrivez-vous, puis bougez où et quand vous voulez. Vos activités s’additionnent toutes seules, qu’elles viennent de votre téléphone ou de votre montre.',
  ],
  prize: ['A badge for your collection', 'Un badge pour votre collection'],
}

const kinds: Record<string, Kind> = {
  race: {
    how: [
      'Choose your route and cover the distance in one go. Your time enters the ranking as soon as your activity arrives.',
      'Choisissez votre parcours et faites la distance d’une traite. Votre temps entre au classement dès que votre activité arrive.',
    ],
    prize: ['The finisher’s medal', 'La médaille des finishers'],
  },
  teamChallenge: {
    how: [
      'Found a team, or join one with its code. What each of you does is added up, so the short walks matter too.',
      'Créez une équipe, ou rejoignez-en une avec son code. Les efforts de chacun s’additionnent, même les petites marches.',
    ],
    prize: ['A breakfast for the winning team', 'Un petit-déjeuner pour l’équipe gagnante'],
  },
  charity: {
    how: [
      'You move, the club gives. We hand over the whole sum at the summer party, and everybody who took part is invited.',
      'Vous bougez, le club donne. Nous remettrons la somme à la fête de l’été, où tous les participants sont invités.',
    ],
    prize: ['Your name on the wall of thanks', 'Votre nom sur le mur des remerciements'],
  },
  draw: {
    how: [
      'Reach the objective and open the box: you see at once whether you have won.',
      'Atteignez l’objectif et ouvrez la boîte\u00a0: vous saurez aussitôt si vous avez gagné.',
    ],
    prize: ['A gift from our partners', 'Un cadeau de nos partenaires'],
  },
}

const anySport: Text = ['Every sport counts.', 'Tous les sports comptent.']

const rules: Record<string, Text> = {
  Running: ['Runs count, outdoors or on a treadmill.', 'La course compte, dehors ou sur tapis.'],
  Cycling: ['Rides count, on the road or off it.', 'Le vélo compte, sur route ou sur chemin.'],
  Swimming: [
    'Swims count, in a pool or in open water.',
    'La nage compte, en bassin ou en eau libre.',
  ],
}
