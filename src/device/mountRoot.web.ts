import { AppRegistry, InteractionManager } from 'react-native'
import { pressByKeyboard } from './keyboardPress'
import { dragListsByMouse } from './mouseDrag'
import { ignoreSecondClicks } from './secondClick'

export const mountRoot = (name: string): void => {
  // Without a deadline, lists render further rows only when the browser is idle, and a busy one
  // never is.
  InteractionManager.setDeadline(50)
  adaptPage()
  dragListsByMouse()
  ignoreSecondClicks()
  pressByKeyboard()
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') })
}

const adaptPage = () => {
  const sheet = document.createElement('style')
  // Without this, a quick swipe in a list with pages can skip one.
  sheet.textContent = '* { scroll-snap-stop: always; }'
  document.head.append(sheet)

  // An iPhone zooms into text fields with small letters, and stays zoomed. Only Apple's browsers have
  // `ongesturestart`, and only they let fingers zoom beyond this limit.
  const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]')
  if (viewport && 'ongesturestart' in window) viewport.content += ', maximum-scale=1'
}
