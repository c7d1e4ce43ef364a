import type { ComponentType } from 'react'
import type { ScreenName } from '@/config/routes'

/** A screen with its route, as the registry lists it. */
export interface ScreenRecord {
  /** The name of the screen's route. */
  name: ScreenName
  /** Accepts components with any props, since React Navigation passes its own to every screen. */
  component: ComponentType<never>
}

/** A route name, the record of a screen, or the one component that a tab renders itself. */
export type RegistryEntry = ScreenName | ScreenRecord | ComponentType<never>

/** Loads the module that exports the record of the screen with this route. */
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
