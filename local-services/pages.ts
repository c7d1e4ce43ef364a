import { createHmac } from 'node:crypto'

import type { FastifyInstance } from 'fastify'

import { idOf } from './data/sample'
import { html, pageOf, queryTable } from './html'
import { tokenOf } from './requests'
import type { Member, World } from './world'

/** The start page of the local services, and the web pages that the application shows or shares. */
export const registerPages = (app: FastifyInstance, world: World) => {
  app.get('/', (_request, reply) => reply.type('text/html').send(startPage(world)))

  app.get<{ Params: { id: string } }>('/web/rewards/:id', (request, reply) => {
    const reward = world.rewards.get(request.params.id)
    return reply
      .type('text/html')
      .send(webPage(reward?.title ?? 'Unknown reward', request.query, reward?.img_single))
  })

  app.get<{ Params: { id: string } }>('/web/challenges/details/:id', (request, reply) => {
    const { id } = request.params
    const challenge =
      world.challenges.get(id) ?? [...world.challenges.values()].find(({ slug }) => slug === id)
    const { title, cover } = challenge?.display ?? {}
    return reply.type('text/html').send(webPage(title ?? 'Unknown challenge', request.query, cover))
  })

  app.get<{ Querystring: LicenceQuery }>('/web/licence', (request, reply) =>
    reply
      .type('text/html')
      .send(
        pageOf('Licence', [
          html`<p class="card">
            ${
              request.query.token === signatureOf(request.query)
                ? 'The signature fits: you can ask for your licence.'
                : 'The signature does not fit these names.'
            }
          </p>`,
          queryTable(request.query),
        ]),
      ),
  )

  for (const path of ['/web', '/web/*']) {
    app.get<{ Params: { '*'?: string } }>(path, (request, reply) => {
      const last = request.params['*']?.split('/').at(-1) || 'web page'
      const title = last.replace(/-/g, ' ').replace(/^./, letter => letter.toUpperCase())
      return reply.type('text/html').send(webPage(title, request.query))
    })
  }

  app.get<{ Querystring: { web?: string; app?: string } }>('/links', (request, reply) => {
    const { web, app: inApplication } = request.query
    const link = (title: string, address: string | undefined) =>
      address && html`<p><a class="button" href="${address}">${title}</a></p>`
    return reply
      .type('text/html')
      .send(
        pageOf('Open this link', [
          link('In the application', inApplication),
          link('On the web', web),
          queryTable(request.query),
        ]),
      )
  })
}

const webPage = (title: string, query: unknown, picture?: string) =>
  pageOf(title, [
    picture && html`<img src="${picture}" alt="" />`,
    html`<p>This page stands in for one on the web.</p>
      <p><button type="button" data-next-address>Change the address</button></p>`,
    queryTable(query),
  ])

interface LicenceQuery {
  nom?: string
  prenom?: string
  mail?: string
  token?: string
}

/** Signs the query of the licence page. Each digest is the key of the next one. */
const signatureOf = ({ nom = '', prenom = '', mail = '' }: LicenceQuery) => {
  const sign = (key: string | Buffer, text: string) =>
    createHmac('sha256', key).update(text, 'utf8').digest()
  // Phone builds read their key from the same variable.
  const { SECRETKEY_ELICENCE = 'local' } = process.env
  return sign(sign(sign(SECRETKEY_ELICENCE, nom), prenom), mail).toString('hex')
}

const startPage = (world: World) => {
  const people = [...world.members.values()].filter(({ key }) => key)
  const signedIn = `${world.origin}/web/signed-in`
  const [ann, , cleo] = people as [Member, Member, Member]
  const account = (path: string) =>
    `/account/${path}?client-id=${[...world.clients.keys()][0]}&language=en`
  return pageOf('Local services', [
    html`
      <p>
        Stand-ins for everything that the application talks to. All data is made up and lives until
        the server stops.
      </p>

      <h2>People</h2>
      <div class="card">
        ${people.map(
          member =>
            html`<p>
              <strong>${member.name ?? 'Without a name'}</strong> (${member.key})<br />
              <code>${tokenOf(member)}</code>
            </p>`,
        )}
      </div>

      <h2>Pages</h2>
      <ul class="card list">
        ${[
          [`${account('login')}&callback_success=${signedIn}`, 'Log in'],
          [`${account('signup')}&callback_success=${signedIn}`, 'Sign up'],
          [
            `${account('profile/edit')}&user-id=${ann._id}&authorization=${tokenOf(ann)}`,
            "Edit Ann's profile",
          ],
          [pairingPath(world, cleo), 'Connect a tracker for Cleo'],
          [licencePath({ nom: 'Lee', prenom: 'Ann', mail: 'ann.lee@demo.example' }), 'A licence'],
          [`/web/rewards/${[...world.rewards.keys()][0]}`, 'A reward'],
          [`/web/challenges/details/${[...world.challenges.keys()][0]}`, 'A challenge'],
          ['/web/help', 'Any other page'],
          [`/links/?web=${world.origin}/web/help&app=demo://app/tabMoreScreen`, 'A universal link'],
          ['/received', 'What analytics, engagement and crash reports received'],
        ].map(([address, title]) => html`<li><a href="${address}">${title}</a></li>`)}
      </ul>

      <h2>Switches</h2>
      ${switches.map(
        ({ title, path, method, fields, body }) => html`
          <details>
            <summary>${title}</summary>
            <form data-json="${path}" data-method="${method}">
              ${fields?.map(
                field => html`<label>${field}<input name="${field}" required /></label>`,
              )}
              ${body && html`<label>JSON<textarea name="body" rows="4">${body}</textarea></label>`}
              <button>${method} ${path}</button>
              <p><output></output></p>
            </form>
          </details>
        `,
      )}
    `,
  ])
}

const pairingPath = (world: World, member: Member) => {
  const success = encodeURIComponent(`${world.origin}/web/fr/dashboard?info=appConnectionSuccess`)
  const failure = encodeURIComponent('info=appConnectionError')
  const authorization = encodeURIComponent(tokenOf(member))
  return `/apps//apps/trackerone/auth?authorization=${authorization}&callbackError=${failure}&callbackSuccess=${success}`
}

const licencePath = (person: Record<'nom' | 'prenom' | 'mail', string>) =>
  `/web/licence?${new URLSearchParams({ ...person, token: signatureOf(person) })}`

const switches: {
  title: string
  path: string
  method: string
  fields?: string[]
  body?: string
}[] = [
  {
    title: 'Let the next requests of a path fail',
    path: '/dev/faults',
    method: 'POST',
    body: '{"path": "/core/v3/challenges/list", "times": 1, "status": 500}',
  },
  {
    title: 'Carry the next request of a path out, and cut its answer off',
    path: '/dev/faults',
    method: 'POST',
    body: '{"path": "/core/v3/users", "method": "POST", "cut": true}',
  },
  {
    title: 'Finish a challenge for a member',
    path: '/dev/finish',
    method: 'POST',
    body: JSON.stringify({ user: idOf('a', 1), challenge: idOf('d', 14), won: false }),
  },
  {
    title: 'Change a record',
    path: '/dev/records/{kind}/{id}',
    method: 'PATCH',
    fields: ['kind', 'id'],
    body: '{"name": "New name"}',
  },
  { title: 'Show all requests', path: '/dev/requests', method: 'GET' },
  { title: 'Forget all requests', path: '/dev/requests', method: 'DELETE' },
  { title: 'Set everything back', path: '/dev/reset', method: 'POST' },
]
