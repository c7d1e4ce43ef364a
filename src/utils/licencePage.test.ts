import { createHmac } from 'node:crypto'

const member = { firstName: 'Zoé', lastName: "O'Neil & Co", mail: 'zoe+run@club.example' }

afterEach(() => {
  delete process.env.SECRETKEY_ELICENCE
  jest.resetModules()
})

const generate = () => (require('./licencePage') as typeof import('./licencePage')).generateWEXAUrl

test('signs the address with a chain of digests, each the key of the next', () => {
  process.env.SECRETKEY_ELICENCE = 'clé'
  const digest = (key: string | Buffer, text: string) =>
    createHmac('sha256', key).update(text).digest()
  const token = digest(digest(digest('clé', member.lastName), member.firstName), member.mail)
  expect(generate()(member)).toMatch(
    `?nom=O'Neil%20%26%20Co&prenom=Zo%C3%A9&mail=zoe%2Brun%40club.example` +
      `&accesskey=local&token=${token.toString('hex')}`,
  )
})

test('a build without the key gives no address', () => {
  expect(generate()(member)).toBeUndefined()
})
