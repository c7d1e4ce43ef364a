import { AppRegistry, InteractionManager } from 'react-native'
import { dragListsByMouse } from './mouseDrag'

export const mountRoot = (name: string): void => {
  // Without a deadline, lists draw further rows only when the browser is idle, and a busy one never is.
  InteractionManager.setDeadline(50)
  dragListsByMouse()
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
}
