import { PATIENCE } from '@/engine/api/inTime'

/** Ends the waits for silent services at once. Takes a spy on `setTimeout` from before their start. */
export const giveUpWaiting = ({ mock }: jest.SpyInstance) =>
  [...mock.calls].forEach(([giveUp, delay], position) => {
    if (delay !== PATIENCE) return
    clearTimeout(mock.results[position]?.value)
    giveUp()
  })
