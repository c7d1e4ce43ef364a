import { AppRegistry, InteractionManager } from 'react-native'
import { pressByKeyboard } from './keyboardPress'
import { dragListsByMouse } from './mouseDrag'
import { ignoreSecondClicks } from './secondClick'

export const mountRoot = (name: string): void => {
  // Without a deadline, lists render further rows only when the browser is idle, and a busy one
  // never is.
  InteractionManager.setDeadline(50)
  dragListsByMouse()
  ignoreSecondClicks()
  pressByKeyboard()
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
}
