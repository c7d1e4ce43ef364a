/** The parts of an instant win that a challenge's page shows. */
export { InstantWinFinishedModal } from './InstantWinFinishedModal'
export { InstantWinRegisterActions } from './InstantWinRegisterActions'
export { InstantWinRemainingPrizes } from './InstantWinRemainingPrizes'
export { InstantWinWinnersStrip } from './InstantWinWinnersStrip'
export { useMarkResultAsSeen } from './useMarkResultAsSeen'
