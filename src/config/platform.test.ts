test.each([
  ['com.qel.fennrow', 'store'],
  ['com.qel.fennrow.dev', 'dev'],
  ['com.qel.fennrow.beta', 'beta'],
  ['com.qel.dev.beta', 'beta'],
  [null, 'store'],
])('%p is a build of the type "%s"', (applicationId, type) => {
  jest.isolateModules(() => {
    jest.doMock('expo-application', () => ({ applicationId }))
    const { getBuildType, isStore } = require('./platform') as typeof import('./platform')
    expect(getBuildType()).toBe(type)
    expect(isStore).toBe(type === 'store')
  })
})
