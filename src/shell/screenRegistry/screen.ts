import type { ComponentType } from 'react'
import type { ScreenName } from '@/config/routes'

/** How a screen is offered to the navigation. */
export interface ScreenRecord {
  /** Its route. */
  name: ScreenName
  /** The navigation hands its own inputs to whatever screen it shows. */
  component: ComponentType<never>
}

/** The route's name, the record of a screen, or the one component that a tab draws by itself. */
export type RegistryEntry = ScreenName | ScreenRecord | ComponentType<never>

/** A screen whose code runs when it is first shown. */
export const screen = (name: ScreenName, load: () => ScreenRecord): ScreenRecord => ({
  name,
  get component() {
    return load().component
  },
})
