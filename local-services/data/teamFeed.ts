import { idOf, type Sample } from './sample'

/** A post in a team's feed. Any other fields that were sent are kept too. */
export interface TeamPost {
  id: string
  /** id of the team */
  team: string
  /** "SU:" and the member's id */
  actor: string
  verb: string
  object: string
  text?: string
  image?: string
  time: string
}

export interface TeamComment {
  id: string
  /** id of the post */
  activity_id: string
  kind: string
  /** id of the member */
  user: string
  created_at: string
  data: { text?: string }
}

/**
 * Returns an id that sorts by time: the time in milliseconds, then a counter for posts of the same
 * time.
 */
export const timeId = (time: string) => {
  used += 1
  const digits = (value: number) => value.toString(16).padStart(12, '0')
  return digits(Date.parse(time)) + digits(used)
}
let used = 0

const messages: [member: number, message: string][] = [
  [10, 'Welcome to our feed! Tell the others what you are up to.'],
  [2, 'Who comes along on Thursday? We meet at the old lighthouse at 12.15.'],
  [12, 'First 10 km of my life. I can still feel every one of them.'],
  [1, 'The path along the harbour is open again.'],
  [15, 'Does anybody have a spare head torch?'],
  [8, 'It was a pleasure to run with you. All the best!'],
  [20, 'Parking your bicycle in the yard is free now, ask at the desk.'],
  [2, 'We are fourth this month. Third is only 900 points away!'],
  [10, 'Stairs instead of the lift, day 12.'],
  [1, 'Thank you all for the cake after the race.'],
  [24, 'Rain at noon, sun at one. Guess when I was outside.'],
  [12, 'Swimming counts as well, by the way.'],
  [2, 'New month, new ranking. Lace up!'],
  [15, 'Took my mother for a walk. She wants to join the team now.'],
  [10, 'Shoes for sale, size 42, worn twice. They were too fast for me.'],
  [20, 'Good morning from the top of the hill!'],
  [1, 'Half of the challenge done. Who is with me?'],
  [24, 'Tip: the fountain behind the station works again.'],
  [2, 'Our lunch run now has a short version of 3 km for beginners.'],
  [12, 'Today I only walked. It was lovely.'],
  [2, 'Harbour Runners, you are great: 100 activities this week!'],
  [15, 'Does the ferry take bicycles on Sundays?'],
  [10, ' '],
  [1, 'Back from holiday. How does one run again?'],
  [2, 'See you tomorrow at 12.15!'],
]
const WITH_COMMENTS = 20

const answers: [member: number, text: string][] = [
  [1, 'Well done everybody!'],
  [10, 'My legs agree.'],
  [12, 'Next week 120?'],
  [15, 'I am in.'],
  [8, 'Congratulations!'],
  [20, 'That was fun.'],
  [24, 'And it did not rain once.'],
  [2, 'Thank you for pushing me.'],
  [1, 'Who counts the stairs?'],
  [10, 'I do, of course.'],
  [12, 'See you on Thursday.'],
  [15, 'Cake for the winners!'],
]

export const createTeamPosts = (sample: Sample) => {
  // The counter starts again, so that a reset creates the same ids.
  used = 0
  return new Map(
    messages.map(([member, message], index): [string, TeamPost] => {
      const age = messages.length - 1 - index
      // Three posts from today, then two a day.
      const time =
        age < 3
          ? sample.daysAgo(0, 8 - age)
          : sample.daysAgo(Math.ceil(age / 2) - 1, age % 2 ? 17 : 8)
      const post = {
        id: timeId(time),
        team: idOf('b', 11),
        actor: `SU:${idOf('a', member)}`,
        verb: 'post',
        object: message,
        text: message.trim(),
        time,
        ...(message === ' ' && { image: sample.picture('team/harbour-at-dawn.jpg') }),
      }
      return [post.id, post]
    }),
  )
}

export const createTeamComments = (sample: Sample, posts: Map<string, TeamPost>) => {
  const post = [...posts.values()][WITH_COMMENTS]!
  return new Map(
    answers.map(([member, text], index): [string, TeamComment] => {
      const time = new Date(
        Math.min(Date.parse(post.time) + (index + 1) * 600_000, sample.startedAt.getTime()),
      ).toISOString()
      const comment = {
        id: timeId(time),
        activity_id: post.id,
        kind: 'comment',
        user: idOf('a', member),
        created_at: time,
        data: { text },
      }
      return [comment.id, comment]
    }),
  )
}
