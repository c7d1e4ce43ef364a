import { runLocalServices } from '../../local-services/testServer'

jest.unmock('@/device/crashReporter')

const services = runLocalServices()

test('reports carry the member and the state, without secrets', async () => {
  const { describeReportsWith, identifySentryUser, initSentry, reportError } =
    require('./crashReports') as typeof import('./crashReports')
  initSentry()
  identifySentryUser({ _id: 'a1', name: 'Ann', email: 'ann@club.example' })
  describeReportsWith(() => ({
    tags: { clientId: 'c1' },
    extra: { state: { user: { token: 't' } } },
  }))
  reportError(new Error('Broken'), { extra: { redeemed: [{ code: 'X', value: 5 }] } })
  const reports = await waitForReports()
  expect(reports).toHaveLength(1)
  expect(reports[0]).toMatchObject({
    user: { id: 'a1', username: 'Ann', email: 'ann@club.example' },
    tags: { clientId: 'c1' },
    extra: {
      state: { user: { token: '[removed]' } },
      redeemed: [{ code: '[removed]', value: 5 }],
    },
  })
})

const waitForReports = async () => {
  for (;;) {
    const { crashReports } = await services.received()
    if (crashReports.length) return crashReports
    await new Promise(resolve => setTimeout(resolve, 50))
  }
}
