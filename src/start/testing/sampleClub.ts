export * from './sampleStore'

// These need a phone.
jest.mock('@/device/formFile', () => jest.requireActual('@/device/formFile.web'))
jest.mock('@/device/analyticsClient', () => ({ startAnalyticsClient: () => new Promise(() => {}) }))
jest.mock('@/device/engagementClient', () => ({
  startEngagementClient: () => new Promise(() => {}),
}))
