import type { Rationale } from 'react-native'
import { askPermission, askPermissions } from '@/device/androidPermissions'

interface PermissionRequest {
  permissionName: string
  /** The reason for the request, which Android may show before it asks for the permission. */
  rational?: Rationale
}

/** Requests a permission. Rejects without a reason unless the member grants it. */
export const requestAndroidPermission = async ({ permissionName, rational }: PermissionRequest) => {
  const answer = await askPermission(permissionName, rational)
  if (answer !== GRANTED) return Promise.reject()
}

/** Requests several permissions. Rejects with the names of those that the member did not grant. */
export const requestAndroidMultiplePermissions = async (names: string[] = []): Promise<true> => {
  const answers = Object.entries(await askPermissions(names))
  const refused = answers.filter(([, answer]) => answer !== GRANTED).map(([name]) => name)
  return refused.length ? Promise.reject(refused) : true
}

const GRANTED = 'granted'
