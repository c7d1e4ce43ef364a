import type { ReactElement } from 'react'

/** An edition's own icons by key, in the given colour. */
export type ContextIcons = (look?: {
  color?: string
  isValid?: boolean
  dashboardIcon?: boolean
}) => Partial<Record<string, ReactElement>>

interface Wanted {
  contextIcons?: ContextIcons
  type?: string
  color?: string
  isValid?: boolean
}

/** Returns undefined if the edition has no icon of its own. Callers then show the default one. */
export const getContextIcon = ({ contextIcons, type = '', color, isValid = true }: Wanted) =>
  contextIcons?.({ color, isValid })[type]
