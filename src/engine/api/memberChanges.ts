import { keepEqual } from '@/engine/utils/keepEqual'
import type { User, UserClientSettings, UserMetadata } from '@/engine/utils/records'

import type { RequestHandle } from './request'

// A slow server can carry out a save long after its turn, and undo what it has accepted since. So
// the changes are kept, in the order in which they were sent, as long as a request is open that could
// undo them.

/** The server replaces each of these fields as a whole. */
type MemberParts = Partial<User> & { settings?: UserClientSettings; metadata?: UserMetadata }

interface SentChange {
  /** Returns the changed parts. Applied once more, it must change nothing. */
  apply: (held: MemberParts) => MemberParts
  /** Whether its request is open, or what it has undone is still being saved again. */
  isOpen: boolean
  isAccepted: boolean
}

interface Member {
  ids: { id: string; clientId: string }
  isSameMember: () => boolean
}

let sentChanges: SentChange[] = []
/** The member and the client whose changes these are. */
let sentFor = ''

/**
 * Sends a change of the member's record, together with the accepted changes that could be undone.
 * Returns the changed parts once the server has accepted them, or undefined if the member has signed
 * out. If this has undone later changes, calls `repeat`, which has to send an empty change.
 */
export const sendChange = async <Parts extends MemberParts>(
  { ids, isSameMember }: Member,
  held: MemberParts,
  apply: (held: MemberParts) => Parts,
  send: (parts: Parts) => Promise<RequestHandle>,
  repeat: () => Promise<unknown>,
): Promise<Parts | undefined> => {
  const member = toKey(ids.id, ids.clientId)
  if (sentFor !== member) [sentFor, sentChanges] = [member, []]
  const parts = apply(mergeAccepted(held))
  const own: SentChange = { apply, isOpen: true, isAccepted: false }
  sentChanges.push(own)
  let repeated: Promise<unknown> | undefined
  try {
    const { request } = await send(parts)
    await request
    own.isAccepted = true
    if (!isSameMember()) return undefined
    const merged = mergeAccepted(parts)
    const names = Object.keys(parts) as (keyof MemberParts)[]
    const saved = keepEqual(parts, Object.fromEntries(names.map(name => [name, merged[name]])))
    if (saved !== parts) repeated = repeat().catch(() => undefined)
    return saved as Parts
  } finally {
    void Promise.resolve(repeated).then(() => {
      own.isOpen = false
      if (!sentChanges.some(({ isOpen }) => isOpen)) [sentFor, sentChanges] = ['', []]
    })
  }
}

/** Returns a loaded member with the accepted changes that the server may not have at the moment. */
export const withAccepted = (user: User, clientId: string): User => {
  if (!user?.client || sentFor !== toKey(user._id, clientId)) return user
  const { information, settings: held } = user.client
  const parts = mergeAccepted({ ...user, settings: held, metadata: information?.metadata })
  const { settings, metadata, ...fields } = parts
  const client = { ...user.client, settings, information: { ...information, metadata } }
  return { ...user, ...fields, client }
}

const mergeAccepted = (held: MemberParts) =>
  sentChanges.reduce(
    (merged, { apply, isAccepted }) => (isAccepted ? { ...merged, ...apply(merged) } : merged),
    held,
  )

const toKey = (id: string, clientId: string) => `${id}/${clientId}`
