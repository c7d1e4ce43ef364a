import { PATIENCE } from '@/device/patience'

/** Ends the waits for silent services at once. Takes a spy on `setTimeout` from before their start. */
export const giveUpWaiting = ({ mock }: jest.SpyInstance, patience = PATIENCE) =>
  [...mock.calls].forEach(([giveUp, delay], position) => {
    if (delay !== patience) return
    clearTimeout(mock.results[position]?.value)
    giveUp()
  })
