import { useState } from 'react'
import { filtersUtils } from '@/engine/utils'
import type { LeaderboardFilters } from '@/engine/utils/filters'
import type { FilterChange } from '../filters/LeaderboardFiltersPanel'
import type { LeaderboardSetUp } from './setUp'

interface Options extends Pick<LeaderboardSetUp, 'getOptions'> {
  applied: LeaderboardFilters
  hasPointsFeature?: boolean
  onConfirm: (chosen: LeaderboardFilters) => void
  /** The challenge's own metric, which is allowed for every sport. */
  screenSort?: string
}

/**
 * Keeps the choices that are not confirmed yet. They exist only while the modal is visible, so
 * cancelling drops them.
 */
export const useFiltersModal = ({
  applied,
  getOptions,
  hasPointsFeature,
  onConfirm,
  screenSort,
}: Options) => {
  const [working, setWorking] = useState<LeaderboardFilters>()
  const setIsModalVisible = (isVisible: boolean) => setWorking(isVisible ? applied : undefined)
  const { sortRestrictionsFromSport: usual } = filtersUtils.constants
  const sortRestrictions = screenSort ? allowEverywhere(usual, screenSort) : usual

  const edit = ({ key, value }: FilterChange) => {
    if (!working) return
    setWorking(
      filtersUtils.applyFiltersRestrictions({
        filters: { ...working, [key]: value },
        hasPointsUnit: hasPointsFeature,
        sortRestrictions,
      }),
    )
  }

  const confirm = () => {
    // The button can still be pressed while the modal slides away.
    if (working) onConfirm(working)
    setWorking(undefined)
  }

  const options = getOptions()
  const sports = [...options.sport, ...options.sportCategory]
  return {
    setIsModalVisible,
    modal: {
      callback: confirm,
      contentFilter: options,
      isVisible: Boolean(working),
      onClose: () => setWorking(undefined),
      onFiltersChange: edit,
      selectedFilters: working ?? applied,
      sortRestrictionsFromSport: sortRestrictions,
      sportOptions: sports.filter(
        ({ value }, index) => index === sports.findIndex(other => isSameSport(other.value, value)),
      ),
    },
  }
}

const isSameSport = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

const allowEverywhere = (table: Record<string, readonly string[]>, sort: string) =>
  Object.fromEntries(Object.entries(table).map(([sport, sorts]) => [sport, [...sorts, sort]]))
