import type { RedeemedReward, UserReward } from '@/engine/utils/records'
import type { RootState } from '../getQelStore'

/** What is known about the member's redemptions since the sign-in. No screen draws any of it. */
export interface Ledger {
  signOuts: number
  /** The member's rewards have been loaded. */
  isLoaded: boolean
  /** Redemptions that have succeeded here, the oldest first. */
  made: UserReward[]
  /** By the reward's id. */
  running: Map<string, Promise<RedeemedReward | undefined>>
  /** Rewards whose request may have gone through, each with the member's rewards from before it. */
  doubts: Map<string, UserReward[]>
}

/** One for each store, and a new one after every sign-out. */
export const getLedger = (getState: () => RootState): Ledger => {
  const { signOuts } = getState()
  const held = ledgers.get(getState)
  if (held?.signOuts === signOuts) return held
  const ledger = { signOuts, isLoaded: false, made: [], running: new Map(), doubts: new Map() }
  ledgers.set(getState, ledger)
  return ledger
}

const ledgers = new WeakMap<object, Ledger>()
