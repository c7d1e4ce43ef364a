import { convertDistance, convertUnit } from './units'

test.each([
  [1, 'mi', 'km', 1.609344],
  [10, 'km', 'mi', 6.21371],
  [1, 'in', 'cm', 2.54],
  [1, 'ft', 'm', 0.3048],
  [1, 'mm', 'mi', 0.000001],
  [0.0001, 'mm', 'mi', 0],
  [-0.0001, 'mm', 'mi', 0],
  [1.0000025, 'm', 'm', 1.000003],
  [1e21, 'km', 'm', 1e24],
  ['1.5', 'km', 'm', 1500],
  ['12.5 kilometres', 'km', 'metres', 12500],
  [0, 'm', 'km', 0],
])('%p %s are %s: %p', (value, from, to, expected) => {
  expect(convertUnit(value, from, to)).toBe(expected)
})

test.each([
  [5, 'parsec', 'Unit/Alias not currently supported!'],
  [5, 'KM', 'Unit/Alias not currently supported!'],
  ['none', 'parsec', 'Missing value to convert!'],
  [undefined, 'm', 'Missing value to convert!'],
])('%p to %s fails: %s', (value, unit, message) => {
  expect(() => convertUnit(value, unit, unit)).toThrow(message)
})

test.each([
  [5000, 'km', 'imperial', { value: 3.106855, unit: 'mi' }],
  [5000, 'km', 'metric', { value: 5, unit: 'km' }],
  [5000, 'kilometres', undefined, { value: 5, unit: 'kilometres' }],
  [100, 'm', 'imperial', { value: 328.084, unit: 'ft' }],
  [undefined, 'km', 'imperial', { value: 0, unit: 'mi' }],
  [1, 'ft', 'metric', { value: 100, unit: 'cm' }],
])('%p m shown in %s for a member with %s', (value, to, toMeasurementSystem, expected) => {
  expect(convertDistance(value, { from: 'm', to, toMeasurementSystem })).toEqual(expected)
})
