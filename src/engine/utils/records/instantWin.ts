import type { User } from './users'

export interface InstantWinPrize {
  _id?: string
  isWon?: boolean
  user?: Pick<User, '_id' | 'first_name' | 'last_name' | 'picture'>
}

export interface InstantWinPrizesCount {
  /** prizes in the draw */
  total: number
  won: number
}

/** One draw of a member; `prizes` is empty until it is drawn. */
export interface InstantWinDraw {
  prizes: InstantWinPrize[]
}
