import { checkAppsStatus } from './connectedApps'
import {
  getAgeFromBirthday,
  getInitials,
  getMissingChallengePreregistrationConfig,
  getNameAbbreviation,
  getUserGroupId,
  isActiveUser,
  isMissingUserInfos,
  isUserHasGroup,
} from './user'

test('shortens names', () => {
  expect(getInitials('élodie', 'martin')).toBe('ÉM')
  expect(getInitials('Runners')).toBe('R')
  expect(getInitials()).toBe('')
  expect(getNameAbbreviation('Ana', 'Ruiz')).toBe('Ana R.')
  expect(getNameAbbreviation('Ana')).toBe('Ana .')
  expect(getNameAbbreviation(undefined, 'Ruiz')).toBe(' R.')
})

test.each([
  ['2020-06-14', 19],
  ['2020-06-15', 20],
  [new Date(2020, 5, 14, 23, 59), 19],
])('a member born on 15 June 2000 is on %s %p years old', (day, age) => {
  expect(getAgeFromBirthday('2000-06-15', day)).toBe(age)
})

test('tells missing names, deleted accounts and teams', () => {
  expect(isMissingUserInfos()).toBe(false)
  expect(isMissingUserInfos({ first_name: 'Ana', last_name: '' })).toBe(true)
  expect(isMissingUserInfos({ first_name: 'Ana', last_name: 'Ruiz' })).toBe(false)
  expect([undefined, {}, { isActive: false }].map(isActiveUser)).toEqual([false, true, false])
  expect(getUserGroupId({ groups: [{ group: { _id: 'g1' } }, { group: 'g2' }] })).toBe('g1')
  expect(getUserGroupId({ groups: [{ group: 'g2' }] })).toBe('g2')
  expect(isUserHasGroup({ groups: [] })).toBe(false)
})

test('names what a race still wants to know', () => {
  const registrationConfig = {
    birthday: 'user.birthday',
    gender: 'user.gender',
    country: 'user.locations.country',
  }
  const user = { gender: 'F', locations: { country: '' } } as const
  expect(getMissingChallengePreregistrationConfig({ user, registrationConfig })).toEqual([
    'birthday',
    'country',
  ])
  expect(getMissingChallengePreregistrationConfig({ registrationConfig })).toHaveLength(3)
  expect(getMissingChallengePreregistrationConfig({ user })).toEqual([])
})

test('sums up a pull from the trackers', () => {
  const [first, second, third] = ['Running', 'Cycling', 'Yoga'].map(type => ({ type }))
  const apps = {
    one: { status: 'SYNCED', activities: [first!] },
    two: { status: 'PENDING', activities: [second!, third!] },
    three: {},
  }
  expect(checkAppsStatus({ apps })).toEqual({
    status: ['PENDING', undefined],
    activities: [first, second, third],
  })
})
