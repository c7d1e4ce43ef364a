/** Milliseconds to wait for a service that does not respond. */
export const PATIENCE = 30_000

/** Rejects after `PATIENCE`, for requests that cannot be cancelled. */
export const inTime = <Answer>(read: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The service has not answered')), PATIENCE)
    void read.then(resolve, reject).finally(() => clearTimeout(timer))
  })
