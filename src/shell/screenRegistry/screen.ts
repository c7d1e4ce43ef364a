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

/**
 * A screen whose code runs when it is first shown. Its module exports the screen's record:
 *
 *     ProfileScreen: screen(ScreenNames.PROFILE, () => require('@/components/screens/profile')),
 */
export const screen = (name: ScreenName, load: () => Record<string, unknown>): ScreenRecord => ({
  name,
  get component() {
    const record = Object.values(load()).find(isScreenRecord)
    if (record?.name !== name) throw new Error(`The module of "${name}" exports no such screen`)
    return record.component
  },
})

export const isScreenRecord = (entry: unknown): entry is ScreenRecord =>
  typeof entry === 'object' && entry !== null && 'component' in entry && 'name' in entry
