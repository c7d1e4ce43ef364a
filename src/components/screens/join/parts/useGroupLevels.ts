import { useState } from 'react'
import type { Group } from '@/engine/utils/records'

/** One level of a company, from which a group is picked. */
export interface Level {
  /** The level's position, from 0. Two levels may have the same label. */
  key: number
  /** A translation key, or the text itself. */
  label: string
  position?: number
  /** The groups to pick from. */
  child: Group[]
  /** True once the level above has a choice and the groups below it are loaded. */
  activated: boolean
  selected?: string
}

interface LevelChoice {
  group: Group
  /** The groups below `group`. `undefined` until they are loaded. */
  below?: Group[]
}

/** Keeps the choices on the way from a company down to a group of its last level. */
export const useGroupLevels = ({
  labels: givenLabels,
  firstGroups,
  loadBelow,
}: {
  labels?: Group['groupsLabel']
  firstGroups?: Group[]
  /** Resolves to `undefined` after a failure. */
  loadBelow: (query: { childOf: string }) => Promise<Group[] | undefined>
}) => {
  const labels = givenLabels ?? []
  const [choices, setChoices] = useState<LevelChoice[]>([])
  const levels = labels.map((label, key): Level => {
    const groups = key === 0 ? firstGroups : choices[key - 1]?.below
    const selected = choices[key]?.group._id
    return { ...label, key, child: groups ?? [], activated: Boolean(groups), selected }
  })

  /**
   * Chooses a group of the level, or clears the level without an id. Resolves to the chosen group
   * once the groups below it are loaded.
   */
  const choose = async ({ child, key }: Level, id?: string) => {
    const group = child.find(({ _id }) => _id === id)
    const choice = group && { group }
    setChoices(held => [...held.slice(0, key), ...(choice ? [choice] : [])])
    if (!group) return undefined
    const below = (await loadBelow({ childOf: group._id })) ?? []
    // The result for a choice that has been replaced meanwhile is dropped.
    setChoices(held => held.map(each => (each === choice ? { group, below } : each)))
    return group
  }

  return {
    levels,
    /** The group that is chosen in the last level. */
    chosenGroup: choices[labels.length - 1]?.group,
    choose,
    clear: () => setChoices([]),
  }
}
