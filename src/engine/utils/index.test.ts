import * as utilities from './index'
import * as older from './older'
import { translateInto } from './testTranslate'

test('the index offers its names and no others', () => {
  expect(Object.keys(utilities).sort()).toEqual([
    'EventQueueService',
    'activityConstants',
    'activityUtils',
    'appsUtils',
    'challengeConstants',
    'challengeUtils',
    'charUtils',
    'dateUtils',
    'displayUtils',
    'filtersUtils',
    'getUniversalLink',
    'resourceUtils',
    'typePredicates',
    'typeUtils',
    'userUtils',
    'validationUtils',
  ])
  expect(Object.keys(utilities.challengeUtils)).toHaveLength(30)
})

test('the index brings no tool kit, store or client along', () => {
  const refused = ['react', 'react-native', 'expo', 'expo-constants', 'redux', 'axios']
  jest.isolateModules(() => {
    for (const name of refused) {
      const refuse = () => {
        throw new Error(`The utilities load ${name}`)
      }
      jest.doMock(name, refuse)
    }
    expect(require('./index')).toHaveProperty('challengeUtils')
    refused.forEach(name => jest.dontMock(name))
  })
})

describe('the older utilities', () => {
  const t = translateInto('en')

  test('are the live functions where nothing differs', () => {
    expect(older.charUtils.capitalize).toBe(utilities.charUtils.capitalize)
    expect(older.charUtils.convertHexToRgba).toBe(utilities.charUtils.convertHexToRgba)
    expect(older.userUtils.getNameAbbreviation).toBe(utilities.userUtils.getNameAbbreviation)
  })

  test('offer fewer names', () => {
    const counts = Object.entries(older).map(([name, group]) => [name, Object.keys(group).length])
    expect(Object.fromEntries(counts)).toEqual({
      activityConstants: 1,
      activityUtils: 8,
      challengeConstants: 5,
      challengeUtils: 19,
      charUtils: 10,
      dateUtils: 5,
      displayUtils: 6,
      filtersUtils: 3,
      userUtils: 5,
    })
    expect(older.challengeConstants.State).not.toHaveProperty('WAITING')
  })

  test('tell some things in their own way', () => {
    expect(older.charUtils.stripHTML('<b>You &amp; me</b>')).toBe('You &amp; me')
    expect(older.charUtils.formatNumber(1234, { locale: 'fr' })).toBe('1\u202f234')
    expect(() => older.charUtils.formatNumber(1, { locale: 'no such locale' })).toThrow()

    const activity = { type: 'Wheelchair', steps: 4200, duration: 3600, distance: 1 }
    const options = { t, locale: 'en', durationFormat: 'm [min]' }
    expect(older.activityUtils.getActivityDescription(options)({ activity })).toBe('1:00:00')

    const conditions = { minDistance: 10500, minClimb: 1250, minDuration: 5400, repeat: 2 }
    expect(older.challengeUtils.getLiteralObjective({ challenge: { conditions }, t })).toBe(
      '2 x 10.5 km, 1,250 of climb, 90 minutes',
    )
    const userChallenge = { _id: 'u', status: 'SUCCESS' } as const
    expect(older.challengeUtils.isFinisher({ userChallenge })).toBe(true)

    const user = { _id: 'u', firstName: 'ana', lastName: 'RUIZ' }
    const item = { user, distance: { rank: 1, score: 2_000_000 }, duration: { score: 125_000 } }
    const ranking = { rankingType: 'users', item, t, measurementSystem: 'imperial' }
    expect(
      older.displayUtils.formatLeaderboardItem({ ...ranking, unit: 'distance' }),
    ).toMatchObject({ rank: 1, name: 'Ana Ruiz', score: '1 243' })
    expect(older.displayUtils.formatLeaderboardItem({ ...ranking, unit: 'duration' }).score).toBe(
      '02:05',
    )
    const lookup = { key: 'slug', display: {}, rootObject: { slug: 'a', en: { slug: 'b' } } }
    expect(older.displayUtils.getOneDisplayValue(lookup)).toBe('')
    expect(older.displayUtils.getOneDisplayValue({ ...lookup, language: 'en' })).toBe('b')
  })
})
