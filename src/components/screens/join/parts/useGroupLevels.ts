import { useState } from 'react'
import type { Group } from '@/engine/utils/records'

/** One level of a company, from which a group is picked. */
export interface Level {
  /** Its place, from 0. Two levels may have the same label. */
  key: number
  /** A key of the catalogue, or a text. */
  label: string
  position?: number
  /** The groups to pick from. */
  child: Group[]
  /** The choice above has been answered. */
  activated: boolean
  selected?: string
}

interface LevelChoice {
  group: Group
  /** Absent until the lookup has ended. */
  below?: Group[]
}

/** The choices on the way from a company down to a group of its last level. */
export const useGroupLevels = ({
  labels: givenLabels,
  firstGroups,
  loadBelow,
}: {
  labels?: Group['groupsLabel']
  firstGroups?: Group[]
  /** Gives nothing after a failure. */
  loadBelow: (query: { childOf: string }) => Promise<Group[] | undefined>
}) => {
  const labels = givenLabels ?? []
  const [choices, setChoices] = useState<LevelChoice[]>([])
  const levels = labels.map((label, key): Level => {
    const groups = key === 0 ? firstGroups : choices[key - 1]?.below
    const selected = choices[key]?.group._id
    return { ...label, key, child: groups ?? [], activated: Boolean(groups), selected }
  })

  /** Without an id it clears the level. Gives the chosen group when its lookup has ended. */
  const choose = async ({ child, key }: Level, id?: string) => {
    const group = child.find(({ _id }) => _id === id)
    const choice = group && { group }
    setChoices(held => [...held.slice(0, key), ...(choice ? [choice] : [])])
    if (!group) return undefined
    const below = (await loadBelow({ childOf: group._id })) ?? []
    // A choice that has been replaced is no longer in the list.
    setChoices(held => held.map(each => (each === choice ? { group, below } : each)))
    return group
  }

  return {
    levels,
    /** Of the last level. */
    chosenGroup: choices[labels.length - 1]?.group,
    choose,
    clear: () => setChoices([]),
  }
}
