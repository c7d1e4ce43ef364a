import { AppRegistry } from 'react-native'

export const mountRoot = (name: string): void =>
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
