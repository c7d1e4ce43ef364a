import { getBuildValue } from '@/config/build'
import type { Group, GroupDisplay } from '@/engine/utils/records'

/**
 * Returns the group's display settings. Missing ones come from `marvo`, the older record of one
 * edition's companies.
 */
export const migrateTeamDisplay = ({ display, marvo }: Pick<Group, 'display' | 'marvo'>) => {
  const migrated: Record<string, unknown> = { ...display }
  for (const [key, value] of Object.entries(marvo ?? {})) {
    if (!migrated[key]) migrated[key] = isCompanyPicture(key, value) ? corporate(value) : value
  }
  return migrated as GroupDisplay
}

export const convertTeamsPicker = (groups: Pick<Group, '_id' | 'name'>[]) =>
  groups.map(({ _id, name }) => ({ label: name, value: _id }))

const isCompanyPicture = (key: string, value: unknown): value is string =>
  (key === 'cover' || key === 'logo') && typeof value === 'string' && value.startsWith('/companies')

const corporate = (path: string) => `${getBuildValue('CORPORATE_URL')}${path}`
