export * from './sampleStore'

// The phone's version of this module needs native code.
jest.mock('@/device/formFile', () => jest.requireActual('@/device/formFile.web'))
