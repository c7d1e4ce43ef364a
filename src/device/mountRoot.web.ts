import { AppRegistry, InteractionManager } from 'react-native'

export const mountRoot = (name: string): void => {
  // Without a deadline, lists draw further rows only when the browser is idle, and a busy one never is.
  InteractionManager.setDeadline(50)
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
}
