import { PATIENCE } from '@/device/patience'
import type { LocalServices } from '../../../local-services/testServer'

/** Ends the waits for silent services at once. Takes a spy on `setTimeout` from before their start. */
export const giveUpWaiting = ({ mock }: jest.SpyInstance, patience = PATIENCE) =>
  [...mock.calls].forEach(([giveUp, delay], position) => {
    if (delay !== patience) return
    clearTimeout(mock.results[position]?.value)
    giveUp()
  })

/**
 * Runs `work` as if it had waited for 30 seconds for the response to a request. The server carries out
 * the request a second later, or never if `delay` is "forever".
 */
export const outlast = async <Outcome>(
  services: LocalServices,
  method: string,
  path: string,
  work: () => Outcome,
  delay: number | 'forever' = 1000,
): Promise<Awaited<Outcome>> => {
  await services.arm(path, { method, delay })
  const timers = jest.spyOn(globalThis, 'setTimeout')
  const outcome = work()
  const hasArrived = async () =>
    (await services.requests()).some(
      request => request.method === method && !request.status && request.path.startsWith(path),
    )
  while (!(await hasArrived())) await new Promise(resolve => setTimeout(resolve, 20))
  giveUpWaiting(timers)
  timers.mockRestore()
  return await outcome
}
