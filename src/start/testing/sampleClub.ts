export * from './sampleStore'

// The phone's form needs the phone.
jest.mock('@/device/formFile', () => jest.requireActual('@/device/formFile.web'))
