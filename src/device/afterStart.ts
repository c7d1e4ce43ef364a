/** How many milliseconds a browser waits before it loads what no screen needs. */
export const START_TIME = 3000

export const startIsOver = new Promise<void>(resolve => setTimeout(resolve, START_TIME))
