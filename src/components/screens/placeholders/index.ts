import type { ScreenName } from '@/config/routes'
import { PlaceholderScreen } from './PlaceholderScreen'

/** Stands where a screen is still missing, so that the way to it and on from it can be walked. */
export const placeholder = (name: ScreenName) => ({
  screen: { name, component: PlaceholderScreen },
})
