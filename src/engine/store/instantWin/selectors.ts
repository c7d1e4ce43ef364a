import type { InstantWinState } from './reducer'

interface State {
  instantWin: InstantWinState
}

export const instantWinSelectors = {
  getInstantWinPrizesDataSelector: ({ instantWin }: State) => instantWin?.prizes?.data,
  getInstantWinPrizesLoadingSelector: ({ instantWin }: State) => instantWin?.prizes?.isLoading,
  getIsWonInstantWinSelector: ({ instantWin }: State) => instantWin?.hasWonInstantWin?.isWon,
  getInstantWinUserPrizesStatusSelector: ({ instantWin }: State) =>
    instantWin?.hasWonInstantWin?.status,
  getInstantWinWinnersDataSelector: ({ instantWin }: State) => instantWin?.winners?.data,
  getInstantWinWinnersMetaSelector: ({ instantWin }: State) => instantWin?.winners?.meta,
  getInstantWinWinnersLoadingSelector: ({ instantWin }: State) => instantWin?.winners?.isLoading,
  getInstantWinReceivedPrizesSelector: ({ instantWin }: State) =>
    instantWin?.winners?.receivedPrizes,
}
