import type { FastifyInstance } from 'fastify'

import type { UserDevice } from '@/engine/utils/records'

import { keepPicture } from './assets'
import { situations } from './data/members'
import { html, pageOf, queryTable } from './html'
import { memberOfToken } from './requests'
import { childrenOf, newId, signIn, type Member, type World } from './world'

interface SignInQuery {
  'client-id'?: string
  'group-id'?: string
  language?: string
  userTimezone?: string
  callback_success?: string
  devices?: string
}

/** The web pages on which people sign up, log in and change their profile. */
export const registerAccount = (app: FastifyInstance, world: World) => {
  app.get('/account/login', (request, reply) =>
    reply.type('text/html').send(
      pageOf('Log in', [
        html`<p>Who are you today?</p>
          <form method="post" class="people">
            ${membersWith(world, ({ key }) => Boolean(key)).map(memberButton)}
            <button name="special" value="underscore">
              Ann Lee <small>the link says "_id" in place of "id"</small>
            </button>
            <button name="special" value="refused">
              Ann Lee <small>with a token that the services refuse</small>
            </button>
          </form>
          <details>
            <summary>Everybody else</summary>
            <form method="post" class="people">
              ${membersWith(world, ({ key }) => !key).map(memberButton)}
            </form>
          </details>`,
        queryTable(request.query),
      ]),
    ),
  )

  app.post<{ Querystring: SignInQuery; Body: { member?: string; special?: string } }>(
    '/account/login',
    (request, reply) => {
      const { special } = request.body
      const [first] = world.members.values()
      const member = special ? first : world.members.get(request.body.member ?? '')
      if (!member || member.isDeleted) {
        return reply.code(404).type('text/html').send(pageOf('This member is not known', null))
      }
      const token = special === 'refused' ? `tok-${member._id}-refused==` : signIn(world, member)
      const idKey = special === 'underscore' ? '_id' : 'id'
      return reply
        .type('text/html')
        .send(signedInPage(request.query.callback_success, member, token, idKey))
    },
  )

  app.get('/account/signup', (request, reply) =>
    reply.type('text/html').send(
      pageOf('Sign up', [
        html`<form method="post">
            <label>First name<input name="firstName" autocomplete="given-name" required /></label>
            <label>Last name<input name="lastName" autocomplete="family-name" required /></label>
            <label>E-mail<input name="email" type="email" autocomplete="email" required /></label>
            <button>Create the account</button>
          </form>
          <p><a href="${request.url.replace('/signup', '/login')}">I have an account</a></p>`,
        queryTable(request.query),
      ]),
    ),
  )

  app.post<{ Querystring: SignInQuery; Body: NewMember }>('/account/signup', (request, reply) => {
    const member = createMember(world, request.body, request.query)
    return reply
      .type('text/html')
      .send(signedInPage(request.query.callback_success, member, signIn(world, member), 'id'))
  })

  app.get<{ Querystring: ProfileQuery }>('/account/profile/edit', (request, reply) => {
    const member = memberOfProfile(world, request.query)
    reply.code(member ? 200 : 401).type('text/html')
    return reply.send(member ? profilePage(member, request.query) : refusedPage(request.query))
  })

  app.post<{
    Querystring: ProfileQuery
    Body: { firstName?: string; lastName?: string; picture?: Buffer }
  }>('/account/profile/edit', (request, reply) => {
    const member = memberOfProfile(world, request.query)
    if (!member) return reply.code(401).type('text/html').send(refusedPage(request.query))
    const { firstName = '', lastName = '', picture } = request.body
    Object.assign(member, namesOf(firstName, lastName))
    if (Buffer.isBuffer(picture) && picture.length) {
      member.picture = keepPicture(world, `profiles/${member._id}-${Date.now()}.jpg`, picture)
    }
    return reply
      .type('text/html')
      .send(profilePage(member, request.query, 'Your profile is saved.'))
  })

  app.get('/account/*', (request, reply) =>
    reply.type('text/html').send(pageOf('Account', queryTable(request.query))),
  )
}

const membersWith = (world: World, test: (member: Member) => boolean) =>
  [...world.members.values()].filter(member => !member.isDeleted && test(member))

const memberButton = ({ _id, key, name, email }: Member) => html`
  <button name="member" value="${_id}">
    ${name ?? 'Without a name'} <small>${key ? `${key}: ${situations[key]}` : email}</small>
  </button>
`

/**
 * Sends the browser to `callback`, where the application reads the member's id and the token from
 * the query.
 */
const signedInPage = (
  callback: string | undefined,
  member: Member,
  token: string,
  idKey: string,
) => {
  if (!callback || /^(javascript|data):/i.test(callback)) {
    return pageOf('Signed in', html`<p>No address was given to return to.</p>`)
  }
  const link = `${callback}?${idKey}=${member._id}&token=${token}`
  return pageOf(
    'Signed in',
    html`<p>You are signed in as ${member.name ?? 'a member without a name'}.</p>
      <p><a class="button" href="${link}">Back to the application</a></p>`,
    link,
  )
}

interface NewMember {
  firstName: string
  lastName: string
  email: string
}

/** A new member joins a company without teams at once. Otherwise the application asks for the team. */
const createMember = (
  world: World,
  { firstName, lastName, email }: NewMember,
  query: SignInQuery,
) => {
  const createdAt = new Date().toISOString()
  const group = world.groups.get(query['group-id'] ?? '')
  const joinsAtOnce = group && !group.isDeleted && !childrenOf(world, group._id).length
  const member: Member = {
    _id: newId(world, 'a'),
    ...namesOf(firstName, lastName),
    email,
    roles: [],
    locations: { timezone: query.userTimezone },
    groups: joinsAtOnce ? [{ group: group._id, createdAt, rank: 'member' }] : [],
    signIns: 0,
    refusedSignIns: -1,
    membership: {
      createdAt,
      settings: { language: query.language },
      information: { metadata: { devices: devicesOf(query) } },
    },
  }
  world.members.set(member._id, member)
  return member
}

const devicesOf = ({ devices }: SignInQuery): UserDevice[] => {
  try {
    return JSON.parse(devices ?? '[]')
  } catch {
    return []
  }
}

const namesOf = (firstName: string, lastName: string) => ({
  first_name: firstName.trim(),
  last_name: lastName.trim(),
  name: `${firstName.trim()} ${lastName.trim()}`.trim(),
})

interface ProfileQuery {
  authorization?: string
  'user-id'?: string
}

const memberOfProfile = (world: World, query: ProfileQuery) => {
  const member = memberOfToken(world, query.authorization)
  return member?._id === query['user-id'] ? member : undefined
}

const refusedPage = (query: ProfileQuery) =>
  pageOf('Please log in again', [
    html`<p>The token does not belong to this member.</p>`,
    queryTable(query),
  ])

const profilePage = (member: Member, query: ProfileQuery, notice?: string) =>
  pageOf('Your profile', [
    notice && html`<p class="card" role="status">${notice}</p>`,
    html`<form method="post" enctype="multipart/form-data">
      ${member.picture && html`<img src="${member.picture}" alt="" width="96" />`}
      <label>First name<input name="firstName" value="${member.first_name}" /></label>
      <label>Last name<input name="lastName" value="${member.last_name}" /></label>
      <label>Picture<input name="picture" type="file" accept="image/*" /></label>
      <button>Save</button>
    </form>`,
    queryTable(query),
  ])
