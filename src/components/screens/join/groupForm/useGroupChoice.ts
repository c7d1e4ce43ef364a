import { useCallback, useState } from 'react'
import { useSelector } from 'react-redux'
import type { Group } from '@/engine/utils/records'
import {
  getContextFeatures,
  getGroupChildOf,
  getParentGroupsFromClient,
  getStoreClientId,
} from '@/state'
import { useRead } from '@/utils/hooks'
import { useGroupLevels } from '../parts/useGroupLevels'

/**
 * Returns the parent group and the levels below it. `oldGroup` is the group that a change of group
 * leaves.
 */
export const useGroupChoice = (oldGroup?: Group) => {
  const clientId = useSelector(getStoreClientId)
  const { userCanChangeParentGroup } = useSelector(getContextFeatures)
  const [pickedId, setPickedId] = useState<string>()

  const parentsLookup = useLookup(clientId, loadParents)
  const { groups: parents = [] } = parentsLookup
  const find = (id?: string) => parents.find(({ _id }) => _id === id)
  const isFixed = oldGroup && !userCanChangeParentGroup
  // A server may name the group between as the parent of a group at a lower level.
  const wanted = isFixed
    ? (find(oldGroup.parent) ?? find(oldGroup.groupParent?._id))
    : find(pickedId)
  const parent = parents.length === 1 ? parents[0] : wanted

  const hasLevels = Boolean(parent?.groupsLabel?.length)
  const firstLookup = useLookup(hasLevels ? parent?._id : undefined, loadFirstLevel)
  const { choose, chosenGroup, clear, levels } = useGroupLevels({
    labels: firstLookup.groups && parent?.groupsLabel,
    firstGroups: firstLookup.groups,
    loadBelow: getGroupChildOf,
  })

  return {
    /** `undefined` when there is no parent group to pick. */
    parents: isFixed || parents.length === 1 ? undefined : parentsLookup.groups,
    parent,
    pickParent: (id?: string) => {
      setPickedId(id)
      clear()
    },
    levels,
    choose,
    /** The lookup that the form still waits for. */
    pending: [parentsLookup, firstLookup].find(({ isPending }) => isPending),
    groupToJoin: hasLevels ? chosenGroup : parent,
  }
}

const loadParents = async (clientId: string) => {
  const answer = await getParentGroupsFromClient({ clientId })
  return answer && (answer.results ?? [])
}

const loadFirstLevel = (childOf: string) => getGroupChildOf({ childOf })

/**
 * Loads the groups for `id`, and never returns those of an earlier id. Without an id it sends no
 * request.
 */
const useLookup = (id: string | undefined, load: (id: string) => Promise<Group[] | undefined>) => {
  const {
    hasFailed,
    retry,
    value: groups,
  } = useRead(useCallback(async () => (id ? load(id) : undefined), [id, load]))
  return { groups, hasFailed, isPending: Boolean(id) && !groups, retry }
}
