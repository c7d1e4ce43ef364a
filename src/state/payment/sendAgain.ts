import { inTime } from '@/device/patience'

/** Milliseconds to wait for a request that is already under way. */
const REQUEST_PATIENCE = 5000

/**
 * Sends a request again if the earlier one does not succeed in time. The first success counts. If
 * the repeat fails, the earlier request gets a little more time. Neither may reject.
 */
export const sendAgain = async <Outcome>(
  earlier: Promise<Outcome>,
  send: () => Promise<Outcome>,
  isSuccess: (outcome: Outcome) => boolean,
): Promise<Outcome> => {
  if (await succeedsSoon(earlier, isSuccess)) return earlier
  const success = new Promise<Outcome>(resolve => {
    earlier.then(outcome => isSuccess(outcome) && resolve(outcome))
  })
  const outcome = await Promise.race([success, send()])
  return isSuccess(outcome) || !(await succeedsSoon(earlier, isSuccess)) ? outcome : earlier
}

const succeedsSoon = <Outcome>(
  request: Promise<Outcome>,
  isSuccess: (outcome: Outcome) => boolean,
) => inTime(request, REQUEST_PATIENCE).then(isSuccess, () => false)
