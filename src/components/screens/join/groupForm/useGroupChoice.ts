import { useCallback, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { Group } from '@/engine/utils/records'
import { getContextFeatures, getGroupChildOf, getParentGroupsFromClient } from '@/state'
import { getStoreClientId } from '@/state/appStore/selectors'
import { useGroupLevels } from '../parts/useGroupLevels'

/** The parent group and the levels below it. `oldGroup` is the one that a change of group leaves. */
export const useGroupChoice = (oldGroup?: Group) => {
  const clientId = useSelector(getStoreClientId)
  const { userCanChangeParentGroup } = useSelector(getContextFeatures)
  const [pickedId, setPickedId] = useState<string>()

  const parentsLookup = useLookup(clientId, loadParents)
  const { groups: parents = [] } = parentsLookup
  const find = (id?: string) => parents.find(({ _id }) => _id === id)
  const isFixed = oldGroup && !userCanChangeParentGroup
  // Further down than the first level, the group above is no company.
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
    /** Absent where there is nothing to pick. */
    parents: isFixed || parents.length === 1 ? undefined : parentsLookup.groups,
    parent,
    pickParent: (id?: string) => {
      setPickedId(id)
      clear()
    },
    levels,
    choose,
    /** What the form still waits for. */
    pending: [parentsLookup, firstLookup].find(({ isPending }) => isPending),
    groupToJoin: hasLevels ? chosenGroup : parent,
  }
}

const loadParents = async (clientId: string) => {
  const answer = await getParentGroupsFromClient({ clientId })
  return answer && (answer.results ?? [])
}

const loadFirstLevel = (childOf: string) => getGroupChildOf({ childOf })

/** The groups of the current id, never those of an earlier one. Without an id nothing is asked. */
const useLookup = (id: string | undefined, load: (id: string) => Promise<Group[] | undefined>) => {
  const [answer, setAnswer] = useState<{ id: string; groups?: Group[] }>()
  const current = answer?.id === id ? answer : undefined
  const isAnswered = Boolean(current)
  useEffect(() => {
    if (!id || isAnswered) return
    let isWanted = true
    void load(id).then(groups => isWanted && setAnswer({ id, groups }))
    return () => {
      isWanted = false
    }
  }, [id, isAnswered, load])
  return {
    groups: current?.groups,
    isPending: Boolean(id) && !current?.groups,
    hasFailed: isAnswered && !current?.groups,
    retry: useCallback(() => setAnswer(undefined), []),
  }
}
