/** What a challenge's page shows of an instant win. */
export { InstantWinFinishedModal } from './InstantWinFinishedModal'
export { InstantWinRegisterActions } from './InstantWinRegisterActions'
export { InstantWinRemainingPrizes } from './InstantWinRemainingPrizes'
export { InstantWinWinnersStrip } from './InstantWinWinnersStrip'
export { useMarkResultAsSeen } from './useMarkResultAsSeen'
