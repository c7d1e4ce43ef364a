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

/** Gives the module that exports the record of the screen with this route. */
export type LoadScreen = (name: ScreenName) => Record<string, unknown>

export const loadComponent = (name: ScreenName, load: LoadScreen) => {
  const record = Object.values(load(name))
    .filter(isScreenRecord)
    .find(exported => exported.name === name)
  if (!record) throw new Error(`The module of "${name}" exports no such screen`)
  return record.component
}

export const isScreenRecord = (entry: unknown): entry is ScreenRecord =>
  typeof entry === 'object' && entry !== null && 'component' in entry && 'name' in entry
