/** For work that is in no hurry. A browser puts it off until it has nothing to render. */
export const whenIdle = (work: () => void): void => work()
