import { filterSocialMethods, getChallengeShareUrl } from './sharing'

jest.mock('@/device/installedApps', () => ({
  isAppInstalled: async ({ android }: { android: string }) => {
    if (android === 'broken') throw new Error('No answer')
    return android === 'installed'
  },
}))

test('an id stays one segment of the link', () => {
  expect(getChallengeShareUrl('../a?b')).toMatch(/\/challenges\/details\/\.\.%2Fa%3Fb$/)
})

test('targets without an application on the phone are left out, also when the phone cannot tell', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const [broken, installed, missing] = ['broken', 'installed', 'missing'].map(name => ({
    packageIdentifiers: { android: name, ios: `${name}://` },
  }))
  const sheet = {}
  expect(await filterSocialMethods([broken!, installed!, missing!, sheet])).toEqual([
    installed,
    sheet,
  ])
})
