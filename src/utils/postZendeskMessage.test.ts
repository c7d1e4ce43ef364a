import { runLocalServices } from '../../local-services/testServer'

const services = runLocalServices()

const send = () => {
  const { postZendeskMessage } =
    require('./postZendeskMessage') as typeof import('./postZendeskMessage')
  const user = { _id: 'a1', first_name: 'Ann', last_name: 'Lee', email: 'ann@demo.example' }
  return postZendeskMessage({ user, messageBody: 'Hello', zendeskId: '', subject: 'APP RATING' })
}

test('a message reaches the help desk without the token', async () => {
  expect(await send()).toEqual({ request: { id: expect.any(Number) } })
  const [sent] = await services.get<{ headers: object; body: unknown }[]>('/dev/requests')
  expect(sent!.headers).not.toHaveProperty('authorization')
  expect(sent!.body).toEqual({
    request: {
      requester: { email: 'ann@demo.example' },
      custom_fields: [
        { id: '5001', value: 'a1' },
        { id: '5002', value: 'Ann' },
        { id: '5003', value: 'Lee' },
        { id: '5004' },
      ],
      subject: 'APP RATING',
      comment: { body: 'Hello' },
    },
  })
})

test('a refused message and an error page in place of a file are failures', async () => {
  const { getAWS } = require('./getAWS') as typeof import('./getAWS')
  const path = `${services.url}/assets/landing.json`
  await services.arm('/helpdesk', { status: 422, body: { error: 'No' } })
  await services.arm('/assets', { status: 503, body: { running: [] } })
  await expect(send()).rejects.toThrow('422')
  await expect(getAWS({ path })).rejects.toThrow('503')
  await expect(getAWS({ path })).resolves.toBeTruthy()
  await expect(getAWS({ path, signal: AbortSignal.abort() })).rejects.toThrow()
})
