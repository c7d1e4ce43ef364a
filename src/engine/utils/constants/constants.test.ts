import {
  AGE_CATEGORIES,
  COUNTRY_CODES,
  SPORTS,
  appendListMethod,
  convertSport,
  getCategoryFromSport,
} from '.'

test.each([
  [undefined, 'Workout'],
  [null, 'Workout'],
  ['', 'Workout'],
  [' RUNNING ', 'Running'],
  ['Walking', 'Hiking'],
  ['Mountaineering', 'Hiking'],
  ['Snowshoeing', 'CrossCountrySkiing'],
  ['e_bike_mountain', 'ElectricBike'],
  ['American_football', 'AmericanFootball'],
  ['AmericanFootball', 'Workout'],
  ['petanque', 'Petanque'],
  ['Multisport', 'Workout'],
])('%p from an outside tracker is %s', (name, sport) => {
  expect(convertSport(name)).toBe(sport)
})

test.each([
  ['Hiking', 'walkingCategory'],
  ['Walking', 'dailyCategory'],
  ['Skiing', 'othersCategory'],
  ['hiking', 'othersCategory'],
])('%s belongs to %s', (sport, category) => {
  expect(getCategoryFromSport(sport)).toBe(category)
})

const raceDay = '2026-06-14T22:00:00.000Z'

test.each([
  ['KESSAT', '2008-06-15', undefined],
  ['KESSAT', '2008-06-14', '18-24'],
  ['KESSAT', '1931-01-01', '80+'],
  ['JUNDLE', '1946-06-14T00:00:00.000Z', '80 and Over'],
  ['VANDREL', '2026-06-14', '-19'],
  ['VANDREL', '2006-06-15', '-19'],
  ['VANDREL', '2006-06-14', '20-24'],
  ['VANDREL', '1966-06-14', '60+'],
  ['VANDREL', undefined, undefined],
  ['VANDREL', 'unknown', undefined],
] as const)('%s puts a member born on %s into %s', (scheme, birthday, band) => {
  expect(AGE_CATEGORIES[scheme].getCategoryFromBirthday(birthday, raceDay)).toBe(band)
})

test('age schemes have no gap between their bands', () => {
  expect(AGE_CATEGORIES.KESSAT.GET_CATEGORIES).toHaveLength(13)
  expect(AGE_CATEGORIES.VANDREL.GET_CATEGORIES).toHaveLength(10)
  for (let age = 18; age < 100; age += 1) {
    const birthday = `${2026 - age}-01-01`
    for (const { getCategoryFromBirthday } of Object.values(AGE_CATEGORIES)) {
      expect(getCategoryFromBirthday(birthday, raceDay)).toBeDefined()
    }
  }
})

test('lists values without showing the list among them', () => {
  expect(SPORTS.list()).toHaveLength(59)
  expect(Object.keys(COUNTRY_CODES)).toHaveLength(249)
  expect(Object.entries(COUNTRY_CODES)).toContainEqual(['FR', 'France'])
  expect(Object.entries(COUNTRY_CODES).every(([, name]) => typeof name === 'string')).toBe(true)
  expect(appendListMethod(SPORTS)).toBe(SPORTS)
})

test('countries stand where people look for them, each under a name of its own', () => {
  const names = COUNTRY_CODES.list()
  expect(names.slice(0, 3)).toEqual(['Afghanistan', 'Åland Islands', 'Albania'])
  expect(names.slice(names.indexOf('Chile')).slice(0, 2)).toEqual(['Chile', 'China'])
  expect(new Set(names).size).toBe(names.length)
  const formal = /^(The|.*Republic of|State of|Kingdom of)\b|^[A-Z.]+$/
  expect(names.filter(name => formal.test(name))).toEqual([])
})
