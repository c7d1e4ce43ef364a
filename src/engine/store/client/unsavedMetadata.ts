import type { UserClient, UserMetadata } from '@/engine/utils/records'

import { update } from '../shared/reducers'

/**
 * Returns the membership with the metadata changes that the server has not accepted, because their
 * save is queued, pending or failed. Returns the same object if they change nothing.
 */
export const withUnsaved = <Held extends Partial<UserClient> | null | undefined>(
  membership: Held,
  unsaved: UserMetadata | undefined,
): Held => {
  const held = membership?.information?.metadata ?? {}
  const metadata = update(held, unsaved ?? {})
  if (metadata === held) return membership
  return { ...membership, information: { ...membership?.information, metadata } } as Held
}
