/** Milliseconds to wait for a service that does not respond. */
export const PATIENCE = 30_000

/** Milliseconds in which a response can still arrive after the application has been suspended. */
const REST = 5000

/**
 * Calls `giveUp` after `patience` milliseconds, unless the returned function is called before.
 * Every request needs such a limit, since Android never ends one without a response.
 *
 * Timers stop in the background, and fire at once when the member returns. The response may be
 * waiting there too, so it gets a few more seconds.
 */
export const limitWait = (giveUp: () => void, patience = PATIENCE) => {
  const due = Date.now() + patience
  let timer = setTimeout(() => {
    if (Date.now() - due < 1000) giveUp()
    else timer = setTimeout(giveUp, REST)
  }, patience)
  return () => clearTimeout(timer)
}

/**
 * Passes on the outcome of work for which the member waits, but rejects after `patience`
 * milliseconds. The work itself goes on, and can still succeed.
 */
export const inTime = <Answer>(work: Promise<Answer>, patience = PATIENCE) =>
  new Promise<Answer>((resolve, reject) => {
    const stopWaiting = limitWait(() => reject(new Error('There is no response yet')), patience)
    void work.then(resolve, reject).finally(stopWaiting)
  })
