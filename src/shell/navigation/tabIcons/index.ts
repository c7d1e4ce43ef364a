import type { ComponentType } from 'react'
import { drawing } from '@/design-system/vek-icons/drawing'
import { Challenges, Explorer, More, Rewards } from '@/icons'
import { ChallengesIcon, DashboardIcon, ExplorerIcon, TeamsIcon } from './editionTabIcons'
import { Medal } from './Medal'
import { outlines } from './outlines'

type TabIcon = ComponentType<{ color?: string }>

const tab = { viewBox: [22, 22] } as const
const grey = '#B3BBC9'

/** The icons that navigator trees can use for their tabs, by name. */
export const tabIcons = {
  Medal,
  Settings: drawing('Settings', outlines.settings, { viewBox: [18, 19] }),
  Star: drawing('Star', outlines.star, tab),
  Friends: drawing('Friends', outlines.friends, { ...tab, color: '#fff' }),
  Buildings: drawing('Buildings', outlines.buildings, { ...tab, color: grey }),
  OpenBook: drawing('OpenBook', outlines.openBook, { ...tab, color: grey }),
  DashboardIcon,
  ExplorerIcon,
  ChallengesIcon,
  TeamsIcon,
  Challenges,
  More,
  Explorer,
  Rewards,
} satisfies Record<string, TabIcon>

/** Returns an icon of `tabIcons`, or one from the edition's assets. */
export const findTabIcon = (name: string): TabIcon | undefined =>
  (tabIcons as Record<string, TabIcon>)[name] ?? contextIcons[name]

let contextIcons: Record<string, TabIcon> = {}

/** Called once at the start with the icons from the edition's assets. */
export const setContextIcons = (icons: Record<string, TabIcon> = {}) => {
  contextIcons = icons
}
