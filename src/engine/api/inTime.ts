/** Milliseconds for which a silent service is waited for. */
export const PATIENCE = 30_000

/** Stops waiting for a read that offers no way to cancel it. */
export const inTime = <Answer>(read: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The service has not answered')), PATIENCE)
    void read.then(resolve, reject).finally(() => clearTimeout(timer))
  })
