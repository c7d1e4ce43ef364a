import type { ChallengeTeam } from '../world'
import { byId, groupColors, idOf, type Sample } from './sample'

const CAPACITY = 4

/** [name, description, emoji] */
const descriptions: [string, string, string][] = [
  ['Early Birds', 'Running before the others wake up', '🐦'],
  ['The Stairmasters', 'No lift since 2019', '🪜'],
  ['Slow but Sure', 'We arrive, that is enough', '🐢'],
  ['Lunch Break Heroes', 'Every day from 12 to 1', '🥪'],
  ['Rain or Shine', 'Mostly rain', '🌧️'],
  ['Two Left Feet', 'But they run', '🦶'],
  ['Pedal Power', 'Anything with wheels', '🚲'],
  ['Les Gazelles', 'Toujours légères', '🦌'],
  ['Night Shift', 'Head torches on', '🔦'],
  ['Salt and Sweat', 'Along the coast', '🌊'],
  ['Accounting on Tour', 'We count every step', '🧮'],
  ['The Walking Desk', 'Meetings on our feet', '💼'],
  ['Hill Seekers', 'The steeper the better', '⛰️'],
  ['Les Baskets Rouges', 'On nous voit de loin', '👟'],
  ['Coffee First', 'Then the world', '☕'],
  ['Team Spirit', 'One for all', '👻'],
  ['Last Minute', 'We still make it', '⏰'],
  ['Fast Forward', 'Never looking back', '⏩'],
  ['Les Escargots', 'Lentement, mais ensemble', '🐌'],
  ['Blister Sisters', 'Plasters for everybody', '🩹'],
  ['Cloud Nine', 'Light on our feet', '☁️'],
  ['The Detour', 'The longest way is ours', '🧭'],
  ['Fresh Air Club', 'Windows are not enough', '🍃'],
  ['Green Lights', 'Going all the way through', '🚦'],
  ['Zigzag', 'Straight lines are dull', '〰️'],
]

export const createTeams = (sample: Sample) => {
  const team = (
    number: number,
    challenge: number,
    [name, description, emoji]: [string, string, string?],
    members: number[],
  ): ChallengeTeam => ({
    _id: idOf('bb', number),
    challenge: idOf('d', challenge),
    name,
    code: `TEAM${String(number).padStart(2, '0')}`,
    display: { description, emoji, color: groupColors[number % groupColors.length] },
    capacity: CAPACITY,
    createdAt: sample.daysAgo(3 + (number % 6)),
    members: members.map((member, index) => ({
      user: idOf('a', member),
      rank: index ? 'member' : 'leader',
    })),
  })

  // Twenty-five teams with two members each; the third one is full.
  const open = descriptions.map((description, index) => {
    const first = 9 + index * 2
    const members = index === 2 ? [first, first + 1, 59, 60] : [first, first + 1]
    return team(index + 1, 15, description, members)
  })
  const running = descriptions.slice(7, 12).map((description, index) => {
    const first = 20 + index * 3
    const members = index === 0 ? [10, 1, 12] : [first, first + 1, first + 2]
    return team(open.length + index + 1, 16, description, members)
  })
  // Ann leads the first team. Then come a full one, one with a single member and one without an emoji.
  const coming = descriptions.slice(0, 23).map(([name, description, emoji], index) => {
    const first = 10 + index * 2
    const members = [[1, 10], [12, 13, 59, 60], [14]][index] ?? [first, first + 1]
    return team(31 + index, 25, [name, description, index === 3 ? undefined : emoji], members)
  })
  const withoutObjective = [26, 27].flatMap((challenge, round) =>
    descriptions.slice(12 + round * 4, 16 + round * 4).map((description, index) => {
      const first = 11 + index * 3
      const members = [first, index ? first + 1 : 1, first + 2]
      return team(54 + round * 4 + index, challenge, description, members)
    }),
  )
  return byId([...open, ...running, ...coming, ...withoutObjective])
}
