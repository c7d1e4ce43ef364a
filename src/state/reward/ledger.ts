import type { RedeemedReward, UserReward } from '@/engine/utils/records'
import type { RootState } from '../getQelStore'

/**
 * The member's redemptions since the sign-in. They are not in the store, since no component renders
 * them.
 */
export interface Ledger {
  signOuts: number
  /** Whether the member's rewards have been loaded. */
  isLoaded: boolean
  /** Successful redemptions on this phone, oldest first. */
  made: UserReward[]
  /** The pending redemptions by the reward's id. */
  running: Map<string, Promise<RedeemedReward | undefined>>
  /**
   * Rewards that may have been redeemed despite an error, by id. Each value is the list of the
   * member's rewards from before that request.
   */
  doubts: Map<string, UserReward[]>
}

/** Returns the ledger of a store. Each sign-out starts a new one. */
export const getLedger = (getState: () => RootState): Ledger => {
  const { signOuts } = getState()
  const held = ledgers.get(getState)
  if (held?.signOuts === signOuts) return held
  const ledger = { signOuts, isLoaded: false, made: [], running: new Map(), doubts: new Map() }
  ledgers.set(getState, ledger)
  return ledger
}

const ledgers = new WeakMap<object, Ledger>()
