import { idOf } from './data/sample'
import { runLocalServices } from './testServer'

const ann = idOf('a', 1)
const clubWithoutTeams = idOf('b', 6)
const companyWithTeams = idOf('b', 1)

const server = runLocalServices()

test.each([
  ['a member', { member: ann }, 'id', 'accepted'],
  ['the older form of the link', { special: 'underscore' }, '_id', 'accepted'],
  ['a token that has ended', { special: 'refused' }, 'id', 'refused'],
])('logging in with %s leads back to the application', async (_case, choice, idKey, outcome) => {
  const link = await submit('login?callback_success=demo://', choice)
  expect(link).toMatch(`demo://?${idKey}=${ann}&token=`)
  const reading = server.get(`/groups/groups/${companyWithTeams}`, tokenIn(link))
  if (outcome === 'accepted') await expect(reading).resolves.toBeDefined()
  else await expect(reading).rejects.toMatchObject({ status: 401 })
})

test.each([
  ['in the company at once when it has no teams', clubWithoutTeams, 1],
  ['without a group when there are teams to choose from', companyWithTeams, 0],
])('who signs up is %s', async (_case, group, joined) => {
  const sizeOf = async () => {
    const { results } = await server.get<{ results: { membersCount: number }[] }>(
      `/groups/groups?_id=${group}`,
    )
    return results[0]!.membersCount
  }
  const before = await sizeOf()
  const names = { firstName: 'Zed', lastName: 'Moor', email: 'zed@demo.example' }
  const link = await submit(`signup?callback_success=demo://&group-id=${group}`, names)
  await expect(server.get(`/groups/groups/${group}`, tokenIn(link))).resolves.toBeDefined()
  expect(await sizeOf()).toBe(before + joined)
})

test('nobody who signs up gets the account of a sample member', async () => {
  const samples = await server.get<{ id: string }[]>('/sample-members')
  const ids = samples.map(({ id }) => id)
  for (const lastName of ['One', 'Two', 'Three', 'Four', 'Five']) {
    const names = { firstName: 'Zed', lastName, email: `${lastName}@demo.example` }
    ids.push(/[?]id=(\w+)/.exec(await submit('signup?callback_success=demo://', names))![1]!)
  }
  expect(new Set(ids).size).toBe(samples.length + 5)
})

/** Submits a form and returns the link with which the page opens the application. */
const submit = async (path: string, fields: object) => {
  const page = await server.post<string>(`/account/${path}`, fields)
  const link = /data-link="(.*?)"/.exec(page)?.[1] ?? ''
  return link.replace(/&#(\d+);/g, (_sign, code) => String.fromCharCode(Number(code)))
}

const tokenIn = (link: string) => link.split('&token=')[1]
