import type { Gender, UserClient, UserLocations } from '@/engine/utils/records'

import type { Member } from '../world'
import { byId, idOf, type Sample } from './sample'

export const createMembers = (sample: Sample) => byId([...mainMembers(sample), ...crowd(sample)])

/** The situation that each of the main members stands for, by key. */
export const situations: Record<string, string> = {
  full: 'try her first. A team, activities, challenges under way and coins to spend',
  ready: "his team's ambassador, who is offered the beginners' challenge",
  new: 'has just signed up, and goes through the onboarding',
  alone: 'no name, no picture and no team',
  plain: 'a bare profile, without company, birthday or city',
  private: 'a private profile, in French and in miles',
  lite: 'his company has rankings in place of the team hub',
  club: 'his group, the Swim Club, has no company above it',
  busy: 'a feed of 1,000 items, with every kind of card',
  idle: 'no activity, tracker, group or challenge',
  keen: 'takes part in more challenges than one page holds',
}

/** The members that people and tests sign in as; each stands for one situation. */
const mainMembers = (sample: Sample): Member[] => {
  const joined = sample.daysAgo(420)
  const onboarded = { onboardedAtApp: sample.daysAgo(419) }
  const avatar = (name: string) => sample.picture(`avatars/${name}.png`)
  const inGroup = (number: number, rank = 'member') => [
    { group: idOf('b', number), createdAt: sample.daysAgo(418), rank },
  ]
  const membership = (
    metadata: NonNullable<UserClient['information']>['metadata'],
    settings: UserClient['settings'] = {},
    createdAt = joined,
  ): Member['membership'] => ({
    createdAt,
    settings: { ...usualSettings, ...settings },
    information: { metadata },
  })

  return [
    {
      ...person(1, 'Ann', 'Lee', 'F'),
      key: 'full',
      picture: avatar('ann'),
      birthday: '1984-05-17T00:00:00.000Z',
      gears: { tshirt: { size: 'M' } },
      locations: { city: 'Lyon', country: 'FR', timezone: 'Europe/Paris', shipping: annsAddress },
      groups: inGroup(11),
      membership: membership(
        {
          ...onboarded,
          onboardedAtChallenge: sample.daysAgo(417),
          onboardedAtLeaderboard: sample.daysAgo(417),
        },
        { newsletter: true },
      ),
    },
    {
      ...person(2, 'Ben', 'Ortiz', 'M'),
      key: 'ready',
      picture: avatar('ben'),
      birthday: '1991-09-02T00:00:00.000Z',
      locations: { city: 'Lyon', country: 'FR', timezone: 'Europe/Paris' },
      groups: inGroup(11, 'ambassador'),
      membership: membership(onboarded),
    },
    {
      ...person(3, 'Cleo', 'Park', 'F'),
      key: 'new',
      birthday: '1998-01-23T00:00:00.000Z',
      locations: { country: 'GB', timezone: 'Europe/London' },
      groups: [],
      membership: membership({}, {}, sample.daysAgo(0, 6)),
    },
    {
      _id: idOf('a', 4),
      key: 'alone',
      email: 'alone@demo.example',
      roles: [],
      locations: { country: 'FR', timezone: 'Europe/Paris' },
      groups: [],
      signIns: 0,
      refusedSignIns: -1,
      membership: membership(onboarded),
    },
    {
      ...person(5, 'Eve', 'Stone'),
      key: 'plain',
      picture: avatar('eve'),
      locations: { timezone: 'Europe/London' },
      groups: [],
      membership: membership(onboarded),
    },
    {
      ...person(6, 'Femi', 'Ade', 'M'),
      key: 'private',
      picture: avatar('femi'),
      birthday: '1979-11-30T00:00:00.000Z',
      locations: { city: 'Leeds', country: 'GB', timezone: 'Europe/London' },
      groups: inGroup(12),
      membership: membership(onboarded, {
        language: 'fr',
        measurement: 'imperial',
        isPrivateProfile: true,
      }),
    },
    {
      ...person(7, 'Gus', 'Moor', 'M'),
      key: 'lite',
      picture: avatar('gus'),
      birthday: '1988-03-12T00:00:00.000Z',
      locations: { city: 'Nantes', country: 'FR', timezone: 'Europe/Paris' },
      groups: inGroup(51, 'ambassador'),
      membership: membership(onboarded),
    },
    {
      ...person(8, 'Hana', 'Weiss', 'F'),
      isDeleted: true,
      birthday: '1986-07-08T00:00:00.000Z',
      locations: { city: 'Lyon', country: 'FR', timezone: 'Europe/Paris' },
      groups: inGroup(11),
      membership: membership(onboarded),
    },
    ...(['busy', 'idle'] as const).map((key, index) => ({
      ...person(71 + index, key === 'busy' ? 'Bridget' : 'Ida', 'Field', 'F'),
      key,
      locations: { country: 'GB', timezone: 'Europe/London' },
      groups: [],
      membership: membership({ ...onboarded, onboardedAtChallenge: sample.daysAgo(417) }),
    })),
  ]
}

const usualSettings: UserClient['settings'] = {
  language: 'en',
  measurement: 'metric',
  newsletter: false,
  push: { activity: true, challenges: true, news: true, teamMessage: true },
  email: { challenges: true, monthlyCalculation: true, newsletter: false, partners: false },
  isPrivateProfile: false,
}

const annsAddress: UserLocations['shipping'] = {
  name: 'Ann Lee',
  phone: '+33 6 12 34 56 78',
  line1: '12 quai des Pêcheurs',
  country: 'FR',
  city: 'Lyon',
  postalCode: '69002',
}

/** Everyone else: they fill teams, rankings, races and draws. */
const crowd = (sample: Sample): Member[] =>
  crowdNames.map(([firstName, lastName, gender], index) => {
    const number = index + 9
    const [city, country, timezone] = places[number % places.length] ?? places[0]
    const birthYear = 1956 + ((number * 17) % 48)
    return {
      ...person(number, firstName, lastName, gender),
      ...(firstName === 'Ugo' && { key: 'club' }),
      ...(firstName === 'Ivo' && { key: 'keen' }),
      picture:
        number % 5 === 0 ? undefined : sample.picture(`avatars/${firstName.toLowerCase()}.png`),
      birthday: new Date(Date.UTC(birthYear, number % 12, 1 + (number % 27))).toISOString(),
      locations: { city, country, timezone },
      groups: [
        {
          group: idOf('b', crowdGroups[index % crowdGroups.length] ?? 11),
          createdAt: sample.daysAgo(400 - number),
          rank: number % 16 === 0 ? 'ambassador' : 'member',
        },
      ],
      membership: {
        createdAt: sample.daysAgo(405 - number),
        settings: { ...usualSettings, language: country === 'FR' ? 'fr' : 'en' },
        information: { metadata: { onboardedAtApp: sample.daysAgo(404 - number) } },
      },
    }
  })

const person = (number: number, first_name: string, last_name: string, gender?: Gender) => ({
  _id: idOf('a', number),
  first_name,
  last_name,
  name: `${first_name} ${last_name}`,
  email: `${first_name}.${last_name}@demo.example`.toLowerCase(),
  gender,
  roles: [],
  signIns: 0,
  refusedSignIns: -1,
})

const places: [[string, string, string], ...[string, string, string][]] = [
  ['Lyon', 'FR', 'Europe/Paris'],
  ['Leeds', 'GB', 'Europe/London'],
  ['Nantes', 'FR', 'Europe/Paris'],
  ['Gent', 'BE', 'Europe/Brussels'],
]

// Groups that the crowd is spread over, in turn. The first one is an office of the Alder Group.
const crowdGroups = [211, 11, 12, 11, 212, 12, 11, 221, 51, 12, 3, 11, 6, 12]

const crowdNames: [first: string, last: string, gender: Gender][] = [
  ['Ivo', 'Marsh', 'M'],
  ['Jade', 'Renard', 'F'],
  ['Karim', 'Benali', 'M'],
  ['Lena', 'Vogel', 'F'],
  ['Marc', 'Dupuis', 'M'],
  ['Nora', 'Quinn', 'F'],
  ['Oscar', 'Lind', 'M'],
  ['Paula', 'Reyes', 'F'],
  ['Quentin', 'Morel', 'M'],
  ['Rosa', 'Ferri', 'F'],
  ['Sam', 'Whitby', 'M'],
  ['Tara', 'Singh', 'F'],
  ['Ugo', 'Blanc', 'M'],
  ['Vera', 'Novak', 'F'],
  ['Will', 'Harker', 'M'],
  ['Xenia', 'Popa', 'F'],
  ['Yann', 'Le Goff', 'M'],
  ['Zoe', 'Carter', 'F'],
  ['Adam', 'Fisher', 'M'],
  ['Bea', 'Martel', 'F'],
  ['Chris', 'Olsen', 'M'],
  ['Dina', 'Haddad', 'F'],
  ['Emil', 'Stark', 'M'],
  ['Fanny', 'Girard', 'F'],
  ['Greg', 'Tully', 'M'],
  ['Heidi', 'Brandt', 'F'],
  ['Idris', 'Cole', 'M'],
  ['Julie', 'Perrin', 'F'],
  ['Kenji', 'Mori', 'M'],
  ['Lucie', 'Faure', 'F'],
  ['Milo', 'Grant', 'M'],
  ['Nadia', 'Costa', 'F'],
  ['Owen', 'Price', 'M'],
  ['Pia', 'Holm', 'F'],
  ['Rafael', 'Souza', 'M'],
  ['Sophie', 'Lambert', 'F'],
  ['Theo', 'Janssen', 'M'],
  ['Uma', 'Patel', 'F'],
  ['Victor', 'Roussel', 'M'],
  ['Wanda', 'Kowal', 'F'],
  ['Xavier', 'Petit', 'M'],
  ['Yara', 'Nassar', 'F'],
  ['Zach', 'Bell', 'M'],
  ['Alice', 'Garnier', 'F'],
  ['Bruno', 'Conti', 'M'],
  ['Clara', 'Jensen', 'F'],
  ['David', 'Okoro', 'M'],
  ['Elsa', 'Nyman', 'F'],
  ['Felix', 'Braun', 'M'],
  ['Gina', 'Rossi', 'F'],
  ['Hugo', 'Leroy', 'M'],
  ['Ines', 'Duarte', 'F'],
  ['Jonas', 'Weber', 'M'],
  ['Kim', 'Tran', 'F'],
  ['Liam', 'Doyle', 'M'],
  ['Maya', 'Cohen', 'F'],
  ['Noel', 'Ashby', 'M'],
]
