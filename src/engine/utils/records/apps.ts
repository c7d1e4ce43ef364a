import type { IsoDate } from './answers'
import type { ActivityRecord } from './activities'

/** An activity tracker that a member can connect. */
export interface TrackerApp {
  name: string
  display?: { label?: string; priority?: number; sports?: string[] }
  /** "oauth" goes through the tracker's own sign-in, "client" through the phone. */
  pairing?: { type?: 'oauth' | 'client' }
}

/** A member's connection to a tracker. */
export interface UserApp {
  /** name of the tracker */
  app: string
  createdAt?: IsoDate
  isValid?: boolean
  pull?: { lastAt?: IsoDate | number }
}

/** How far a pull from the trackers has come, by tracker name. */
export interface PullTransaction {
  apps: Record<string, { status?: 'PENDING' | 'SYNCED' | string; activities?: ActivityRecord[] }>
}
