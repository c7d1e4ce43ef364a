import type { ReactElement } from 'react'

/** An edition's own drawings by icon key, in the colour asked for. */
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

/** Nothing where the edition has no drawing of its own: callers then show their usual one. */
export const getContextIcon = ({ contextIcons, type = '', color, isValid = true }: Wanted) =>
  contextIcons?.({ color, isValid })[type]
