import { getTaxIdKeyByCountry, isCodeLengthValid, isEmailValid, isTaxIdsValid } from './validation'

test.each([
  ['us_ein', '12-3456789', true],
  ['us_ein', '123456789', false],
  ['br_cpf', '123a456b789-09', true],
  ['cl_tin', '12.345.678-K', true],
  ['cl_tin', '12.345.678-5', true],
  ['eu_vat', 'DE123456789', true],
  ['eu_vat', '123456789', true],
  ['eu_vat', 'IE1234567T', true],
  ['eu_vat', '1234567WA', true],
  ['eu_vat', 'CY12345678X', true],
  ['eu_vat', 'DE1', false],
  ['xx_none', '1', false],
])('%s %s is valid: %p', (key, taxId, isValid) => {
  expect(isTaxIdsValid({ taxIds: { [key]: taxId } })).toBe(isValid)
})

test('checks what members type', () => {
  expect(isTaxIdsValid({ taxIds: {} })).toBe(false)
  expect(['BR', 'CL', 'FR'].map(country => getTaxIdKeyByCountry({ country }))).toEqual([
    'br_cpf',
    'cl_tin',
    undefined,
  ])
  expect(isCodeLengthValid({ code: 'ABCDEFGHIJKLM', length: '13' })).toBe(true)
  expect(isCodeLengthValid({ code: 'ABC', length: '13' })).toBe(false)
  expect(isCodeLengthValid({ length: '0' })).toBe(false)
  expect(isEmailValid('ana@club.example')).toBe(true)
  for (const email of ['ana', 'ana@club', '@club.example', 'a na@club.example', 'a@b@c.example']) {
    expect(isEmailValid(email)).toBe(false)
  }
})
