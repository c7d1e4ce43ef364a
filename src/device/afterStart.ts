/** How long a browser leaves to the start before it loads what no screen needs. In milliseconds. */
export const START_TIME = 3000

export const startIsOver = new Promise<void>(resolve => setTimeout(resolve, START_TIME))
