import { groupsApi } from '@/engine/api'

/** Gives nothing when the service fails. */
export const fetchGroup = async ({
  groupId,
  withSubGroup = false,
}: {
  groupId: string
  withSubGroup?: boolean
}) => {
  try {
    const { request } = await groupsApi.getGroup({ groupId, withSubGroup })
    return await request
  } catch (error) {
    console.error('Error get group', error)
  }
}
