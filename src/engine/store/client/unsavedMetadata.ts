import type { UserClient, UserMetadata } from '@/engine/utils/records'

import { update } from '../shared/reducers'

/**
 * The membership with the changes of its metadata that the server has not accepted: they wait, run
 * or were refused. The same record when it says so already.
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
