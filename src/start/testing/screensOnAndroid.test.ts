import { testEveryScreen } from './testEveryScreen'

jest.mock('react-native/Libraries/Utilities/Platform', () => {
  const { default: ios } = jest.requireActual('react-native/Libraries/Utilities/Platform')
  const select = (choices: Record<string, unknown>) =>
    choices[['android', 'native'].find(system => system in choices) ?? 'default']
  return { __esModule: true, default: { ...ios, OS: 'android', Version: 35, select } }
})

testEveryScreen('android')
