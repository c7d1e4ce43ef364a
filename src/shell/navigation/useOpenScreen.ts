import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native'
import { useCallback, useContext } from 'react'
import { useSelector } from 'react-redux'
import type { ScreenName } from '@/config/routes'
import { getHasLiteFeatures, useQelStore } from '@/state'
import type { ToRoute } from './screenProps'

/**
 * Returns a function that opens a screen, tab or root stack by its route name, wherever the
 * edition's tree contains it. It does nothing for a route that the edition lacks or the member may
 * not see.
 */
export const useOpenScreen = (): ToRoute => {
  const root = useContext(NavigationContainerRefContext)
  const own = useContext(NavigationContext)
  const store = useQelStore()
  return useCallback<ToRoute>(
    (name, params) => {
      // Loaded only when needed, since it loads the registry, whose screens import this file.
      const { openScreen } = require('./openScreen') as typeof import('./openScreen')
      const isLite = Boolean(getHasLiteFeatures(store.getState()))
      if (root) openScreen({ name, params }, { isLite, own, root })
    },
    [own, root, store],
  )
}

/**
 * Returns a function that says whether a route can be opened, since a button to any other would do
 * nothing.
 */
export const useHasScreen = () => {
  const own = useContext(NavigationContext)
  const isLite = Boolean(useSelector(getHasLiteFeatures))
  return useCallback(
    (name: ScreenName): boolean => {
      const { hasScreen } = require('./openScreen') as typeof import('./openScreen')
      return hasScreen(name, { isLite, own })
    },
    [isLite, own],
  )
}
