import { challengeUtils, displayUtils } from './index'
import type { CalculationState, ChallengeConditions, RankingRow } from './records'
import { translateInto } from './testTranslate'

const english = { t: translateInto('en'), locale: 'en', measurementSystem: 'metric' }
const french = { t: translateInto('fr'), locale: 'fr', measurementSystem: 'metric' }
const imperial = { ...english, measurementSystem: 'imperial' }
const members = [english, french, imperial]

describe('what a challenge asks for', () => {
  test.each<[ChallengeConditions, string, string, string]>([
    [{ minPoints: 1500 }, '1,500 points', '1 500 points', '1,500 points'],
    [{ minPoints: 1 }, '1 point', '1 point', '1 point'],
    [{ minDistance: 10500 }, '11 km', '11 km', '6.52 miles'],
    [{ minClimb: 1250 }, '1,250 m of climb', '1 250 m de montée', '4,101.25 feet of climb'],
    [{ minDescent: 250 }, '250 m of descent', '250 m de descente', '820.25 feet of descent'],
    [{ minDuration: 5400 }, '1 hour 30 minutes', '1 heure 30 minutes', '1 hour 30 minutes'],
    // Never "1 hour 60 minutes". Whole hours end with a space.
    [{ minDuration: 7190 }, '2 hours ', '2 heures ', '2 hours '],
    [
      { minPoints: 50, minDistance: 5000, repeat: 3, attempt: 2 },
      '3 x 50 points, 5 km in 2 attempts',
      '3 x 50 points, 5 km en 2 essais',
      '3 x 50 points, 3.11 miles in 2 attempts',
    ],
    [{ minPoints: 5, repeat: 2, attempt: 1 }, '2 x 5 points', '2 x 5 points', '2 x 5 points'],
  ])('%j reads "%s", "%s", "%s"', (conditions, ...texts) => {
    const read = members.map(member =>
      challengeUtils.getLiteralObjective({ conditions, ...member }),
    )
    expect(read).toEqual(texts)
  })

  test.each<[ChallengeConditions, string, number]>([
    [{ minPoints: 50, minDistance: 5000 }, 'point to collect', 50],
    [{ minDistance: 5000 }, 'miles to collect', 3.11],
    [{ minDuration: 7190 }, 'hour to collect', 2],
    [{ noObjective: true, unit: 'climb' }, 'feet collected', 0],
    [{ noObjective: true, minPoints: 50 }, 'miles collected', 0],
  ])('%j stands as "%s" beside %d', (conditions, label, value) => {
    const options = { conditions, objective: 'ignored', separatedValues: true, ...imperial }
    expect(challengeUtils.getLiteralObjective(options)).toEqual({ label, value })
  })

  test('a minimum that the server sends as null asks for nothing', () => {
    const conditions = JSON.parse('{"minPoints":null,"minDistance":5000}') as ChallengeConditions
    expect(challengeUtils.getLiteralObjective({ conditions, ...english })).toBe('5 km')
  })

  test('an organiser writes a text, no key', () => {
    const objective = 'Race:2026. Run 10 km!'
    expect(challengeUtils.getLiteralObjective({ conditions: {}, objective, ...english })).toBe(
      objective,
    )
  })
})

describe('what a member has done', () => {
  const done = { points: 1, distance: 2_412_000, climb: 1250, descent: 250, duration: 3_888_000 }
  const calculationState: CalculationState = { repeat: 2, successActivities: [done] }

  test.each<[ChallengeConditions, string, string, string]>([
    [{ unit: 'points' }, '1 point', '1 point', '1 point'],
    [{ minDistance: 5 }, '2,412 km', '2 412 km', '1,498.75 miles'],
    [{ unit: 'climb' }, '1,250 m of climb', '1 250 m de montée', '4,101.25 feet of climb'],
    [{ minDescent: 5 }, '250 m of descent', '250 m de descente', '820.25 feet of descent'],
    // 45 days stay 45 days: no text has a place for a month.
    [
      { minDuration: 5 },
      '45\u00a0d 0\u00a0h 0\u00a0min 0\u00a0s',
      '45\u00a0j 0\u00a0h 0\u00a0min 0\u00a0s',
      '45\u00a0d 0\u00a0h 0\u00a0min 0\u00a0s',
    ],
    [
      { unit: 'points', minDistance: 5, repeat: 3 },
      '2 x 1 point, 2,412 km',
      '2 x 1 point, 2 412 km',
      '2 x 1 point, 1,498.75 miles',
    ],
  ])('%j reads "%s", "%s", "%s"', (conditions, ...texts) => {
    const read = members.map(member =>
      challengeUtils.getLiteralProgression({ conditions, calculationState, ...member }),
    )
    expect(read).toEqual(texts)
  })

  test('the plural follows the number, however many digits it has', () => {
    const successActivities = [{ points: 1500 }]
    const options = { conditions: { unit: 'points' }, ...english } as const
    expect(
      challengeUtils.getLiteralProgression({ ...options, calculationState: { successActivities } }),
    ).toBe('1,500 points')
  })

  const contribution = { activities: 3, point: 1500, distance: 12345.6, climb: 1250, descent: 250 }
  const describeContribution = (conditions: ChallengeConditions, member = english) =>
    challengeUtils.getUserLiteralProgression({
      challenge: { conditions },
      userGroupChallengeContribution: { ...contribution, duration: 3725, steps: 9000 },
      i18n: { instance: { language: member.locale } },
      ...member,
    })

  test.each<[ChallengeConditions, string, string, string]>([
    [{ minPoints: 5, repeat: 3 }, '3 x 1,500 points', '3 x 1 500 points', '3 x 1,500 points'],
    [{ minDistance: 5 }, '12.35 km', '12,35 km', '7.67 miles'],
    [{ minDistance: 5, types: ['Swimming'] }, '12.35 km', '12,35 km', '7.67 miles'],
    [{ minClimb: 5 }, '1,250 m of climb', '1 250 m de montée', '4,101.25 feet of climb'],
    [{ minDescent: 5 }, '250 m of descent', '250 m de descente', '820.25 feet of descent'],
    [{ minDuration: 5 }, '1 hour 2 minutes', '1 heure 2 minutes', '1 hour 2 minutes'],
    // The organiser's own text stands in place of a minimum.
    [{ unit: 'steps' }, '9,000 steps', '9 000 pas', '9,000 steps'],
    [{ unit: 'climb' }, '1,250 m of climb', '1 250 m de montée', '4,101.25 feet of climb'],
  ])('of %j a team member has brought "%s", "%s", "%s"', (conditions, ...texts) => {
    expect(members.map(member => describeContribution(conditions, member).literal)).toEqual(texts)
  })

  test('a member who has brought nothing yet reads so', () => {
    const challenge = { conditions: { minDuration: 5 } }
    const input = { challenge, userGroupChallengeContribution: {}, ...english }
    expect(challengeUtils.getUserLiteralProgression(input).literal).toBe('0 minutes')
  })

  test.each<[ChallengeConditions, string, string]>([
    [{ minPoints: 5, repeat: 3 }, '31500', '3 x 1,500 points'],
    [{ minDistance: 5 }, '12.35', '12.35 km'],
    [{ minClimb: 5 }, '1,250', '1,250 m of climb'],
    [{ noObjective: true, unit: 'distance' }, '12,35 km', '12,35 km'],
    [{ noObjective: true }, '12,35 km', '12,35 km'],
    [{ noObjective: true, unit: 'points' }, '1 500 points', '1 500 points'],
    [
      { noObjective: true, unit: 'duration' },
      '0\u00a0d 1\u00a0h 2\u00a0min 5\u00a0s',
      '0\u00a0d 1\u00a0h 2\u00a0min 5\u00a0s',
    ],
    [{ noObjective: true, unit: 'climb' }, '1.25 km of climb', '1.25 km of climb'],
  ])('of %j a team member has brought %s: "%s"', (conditions, gross, literal) => {
    expect(describeContribution(conditions)).toEqual({ gross, literal })
  })
})

test('a contribution keeps its size when a screen puts it into the member’s units', () => {
  const { literal } = challengeUtils.getUserLiteralProgression({
    challenge: { conditions: { noObjective: true, unit: 'climb' } },
    userGroupChallengeContribution: { climb: 1234 },
    t: english.t,
    i18n: { instance: { language: 'de' } },
  })
  const options = { objective: literal, locale: 'de' }
  const read = ['metric', 'imperial'].map(measurementSystem =>
    displayUtils.formatStringWithMeasurementSystem({ ...options, measurementSystem }),
  )
  expect(read).toEqual(['1,234 km of climb', '0,77 mi of climb'])
})

describe('a place in a ranking', () => {
  test.each<[string, number, string | undefined, string, string, string]>([
    ['points', 12500, undefined, '12,500', '12 500', '12,500'],
    ['steps', 12500, undefined, '12,500', '12 500', '12,500'],
    ['distance', 1_234_567, undefined, '1,235', '1 235', '767.12'],
    ['distance', 1500, 'Swimming', '1,500', '1 500', '1,641'],
    ['climb', 1250, undefined, '1,250', '1 250', '4,101.25'],
    ['descent', 250, undefined, '250', '250', '820.25'],
    ['duration', 90000, undefined, '25:00:00', '25:00:00', '25:00:00'],
  ])('by %s: %d (%s) reads "%s", "%s", "%s"', (unit, score, sport, ...texts) => {
    const item = { user: { _id: '1', firstName: 'ana' }, [unit]: { rank: 1, score } } as RankingRow
    const read = members.map(member =>
      displayUtils.formatLeaderboardItem({ rankingType: 'users', item, unit, sport, ...member }),
    )
    expect(read.map(row => row.score)).toEqual(texts)
  })

  test.each([
    [{ firstName: 'ana', lastName: 'RUIZ' }, 'Ana Ruiz', 'Ana Ruiz'],
    [{ firstName: 'ana' }, 'Ana ', 'Ana '],
    [{}, 'Member without a name', 'Membre sans nom'],
    [{ firstName: 'ana', isActive: false }, 'Deleted member', 'Membre supprimé'],
    [undefined, 'Deleted member', 'Membre supprimé'],
  ])('%j is called "%s", "%s"', (user, ...names) => {
    const item = { user: user && { _id: '1', ...user } }
    const read = [english, french].map(member =>
      displayUtils.formatLeaderboardItem({ rankingType: 'users', item, unit: 'points', ...member }),
    )
    expect(read.map(row => row.name)).toEqual(names)
  })

  test('a group is ranked by its total, or by what it has per member', () => {
    const item: RankingRow = {
      group: { _id: 'g', name: 'les marcheurs', display: { emoji: '🚶', color: '#fff' } },
      membersCount: { score: 12 },
      points: { rank: 1, score: 1200 },
      pointsPerMembersCount: { rank: 3, score: 100 },
    }
    const options = { rankingType: 'groups', item, unit: 'points', ...english }
    expect(displayUtils.formatLeaderboardItem(options)).toMatchObject({
      rank: 1,
      score: '1,200',
      initials: 'LE',
      emoji: '🚶',
      totalMembersGroup: 12,
    })
    expect(
      displayUtils.formatLeaderboardItem({ ...options, calculationMethod: 'PerMembersCount' }),
    ).toMatchObject({ rank: 3, score: '100' })
  })

  test('a thousand rows share their number formatters', () => {
    const NumberFormat = jest.spyOn(Intl, 'NumberFormat')
    for (let score = 0; score < 1000; score += 1) {
      const item = { user: { _id: '1' }, distance: { score } }
      const options = { rankingType: 'users', item, unit: 'distance', ...english, locale: 'nl' }
      displayUtils.formatLeaderboardItem(options)
      challengeUtils.numberFormat(score, { lang: 'nl', maximumFractionDigits: 2 })
    }
    expect(NumberFormat).toHaveBeenCalledTimes(2)
    NumberFormat.mockRestore()
  })
})

describe('measures inside a text', () => {
  const rewrite = (objective: string, measurementSystem: string, locale = 'en') =>
    displayUtils.formatStringWithMeasurementSystem({ objective, measurementSystem, locale })

  test.each([
    [
      'Run 42.195 km or walk 8,000 steps',
      'Run 42.195 km or walk 8,000 steps',
      'Run 26.22 mi or walk 8,000 steps',
    ],
    ['Run 20 km 2 m', 'Run 20 km 2 m', 'Run 12.43 mi 6.56 ft'],
    ['10 km, then 500 m.', '10 km, then 500 m.', '6.21 mi, then 1,640.42 ft.'],
    ['<b>5 kilom&egrave;tres</b>', '<b>5 kilomètres</b>', '<b>3.11 miles</b>'],
    ['1 KILOMETER*', '1 kilometer*', '0.62 mile*'],
    ['10\r\nkm', '10 km', '6.21 mi'],
    ['8.000 steps', '8,000 steps', '8,000 steps'],
    ['12 passos', '12 pas', '12 pas'],
    ['3.000 km', '3,000 km', '1,864.11 mi'],
    ['1,250.75 km', '1,250.75 km', '777.18 mi'],
    ['1 234,5 km', '1,234.5 km', '767.08 mi'],
    ['1.234.567 m', '1,234,567 m', '4,050,416.8 ft'],
    ['0,250 m', '0.25 m', '0.82 ft'],
    ['1,5 100 m', '1,5 100 m', '1,5 328.08 ft'],
    ['In 2025 150 km', 'In 2025 150 km', 'In 2025 93.21 mi'],
    ['2 10 000 m', '2 10,000 m', '2 32,808.4 ft'],
    ['10 minutes, 5 kms, 4 km/h', '10 minutes, 5 kms, 4 km/h', '10 minutes, 5 kms, 4 km/h'],
    ['Apr&egrave;s', 'Apr&egrave;s', 'Apr&egrave;s'],
  ])('%s', (text, inMetric, inImperial) => {
    expect([rewrite(text, 'metric'), rewrite(text, 'imperial')]).toEqual([inMetric, inImperial])
  })

  test('a mark before three digits is what it is in the language of the text', () => {
    expect(rewrite('42,195 km', 'metric', 'fr')).toBe('42,195 km')
    expect(rewrite('42,195 km', 'imperial', 'fr')).toBe('26,22 mi')
    expect(rewrite('42.195 km', 'metric', 'de')).toBe('42.195 km')
    expect(rewrite('1.500 km', 'imperial', 'es')).toBe('932,06 mi')
  })

  test('are found at once in a long table of numbers', () => {
    const begun = performance.now()
    expect(rewrite(`${'100 '.repeat(50_000)}, 5 km`, 'imperial')).toMatch(/3.11 mi$/)
    expect(performance.now() - begun).toBeLessThan(1000)
  })
})

test.each([
  [850, {}, '0.85 km', '0,85 km', '0.528 mi'],
  [12345.678, { maximumFractionDigits: 2 }, '12.35 km', '12,35 km', '7.67 mi'],
  [850, { unit: 'm' }, '850 m', '850 m', '929.571 yards'],
  [1700, { unit: 'm' }, '1.7 km', '1,7 km', '1.056 mi'],
])('%d m with %j reads "%s", "%s", "%s"', (metres, options, ...texts) => {
  const read = members.map(({ t, locale, measurementSystem }) =>
    challengeUtils.asDistance(metres, { ...options, measurementSystem, lang: locale }, t),
  )
  expect(read).toEqual(texts)
})
