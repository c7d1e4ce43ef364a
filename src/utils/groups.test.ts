import { migrateTeamDisplay } from './groups'

test('fills what the display lacks from the older record, and changes neither', () => {
  const group = {
    display: { color: '#112233', logo: '' },
    marvo: { logo: '/companies/1.png', color: '#000000', cover: 'https://host.example/1.png' },
  }
  const before = structuredClone(group)
  expect(migrateTeamDisplay(group)).toEqual({
    color: '#112233',
    logo: expect.stringMatching(/^http.+[^/]\/companies\/1\.png$/),
    cover: 'https://host.example/1.png',
  })
  expect(group).toEqual(before)
  expect(migrateTeamDisplay({})).toEqual({})
})
