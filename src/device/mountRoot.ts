/** A phone mounts the root component itself, under the name that its native project holds. */
export const mountRoot = (_name: string): void => {}
