import { ScreenNames } from '@/config/routes'
import { getUniversalLink } from './universalLink'

const app = {
  prefix: 'qel://',
  path: `app/${ScreenNames.TAB_CHALLENGES}/${ScreenNames.CHALLENGE_JOIN_TEAM_INFO}`,
  params: { challengeId: 'c1', code: 'A B&1' },
}
const web = {
  prefix: 'https://club.example/fr/',
  path: 'challenges/details/été',
  params: { code: 'A B&1' },
}
const appLink =
  'qel://app/tabChallengesScreen/challengeJoinTeamInfoScreen?challengeId=c1&code=A+B%261'
const webLink = 'https://club.example/fr/challenges/details/%C3%A9t%C3%A9?code=A+B%261'

test('an invitation with both sides holds both links unchanged', () => {
  const link = new URL(getUniversalLink({ app, web }))
  expect(link.searchParams.get('web')).toBe(webLink)
  expect(link.searchParams.get('app')).toBe(appLink)
})

test.each([
  ['the app side alone', { app }, appLink],
  ['the web side alone', { web }, webLink],
  ['neither side', {}, ''],
  ['a client without a web address', { app, web: { ...web, prefix: 'club.example' } }, appLink],
  ['a script for an address', { app, web: { ...web, prefix: 'javascript:x' } }, appLink],
  [
    'a web address without a closing slash',
    { web: { prefix: 'https://club.example/fr', path: 'challenges' } },
    'https://club.example/challenges',
  ],
])('%s gives its own link', (_, sides, link) => {
  expect(getUniversalLink(sides)).toBe(link)
})
