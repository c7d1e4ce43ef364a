export const RACE = 'race'
export const CHARITY = 'charity'
export const TEAM_CHALLENGE = 'teamChallenge'

export const State = {
  // What the signed-in member sees, computed from the timeframe and the participation.
  UNKNOWN: 'unknown',
  NOT_STARTED_NOT_REGISTERED: 'not_started_not_registered',
  NOT_STARTED_REGISTERED: 'not_started_registered',
  STARTED_NOT_REGISTERED: 'started_not_registered',
  STARTED_REGISTERED: 'started_registered',
  STARTED_FINISHER: 'started_finisher',
  FINISHED_NOT_REGISTERED: 'finished_not_registered',
  FINISHED_NOT_FINISHER: 'finished_not_finisher',
  FINISHED_FINISHER: 'finished_finisher',
  // The server's `status` of a member's or a group's participation.
  ON_GOING: 'ON_GOING',
  SUCCESS: 'SUCCESS',
  FINISH: 'FINISH',
  WAITING: 'WAITING',
} as const
export type State = (typeof State)[keyof typeof State]

/** Where a timeframe lies relative to now. */
export const Status = {
  UNKNOWN: 'unknown',
  CURRENT: 'current',
  PAST: 'past',
  FUTURE: 'future',
} as const
export type Status = (typeof Status)[keyof typeof Status]

/** The `method` of a challenge's registration restriction. */
export const Registration = {
  CODE: 'code',
  PAID: 'paying',
} as const
export type Registration = (typeof Registration)[keyof typeof Registration]
