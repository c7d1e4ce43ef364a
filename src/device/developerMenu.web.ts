/** A browser has no such menu: the address takes its place. */
export const addDeveloperMenuItem = (_title: string, _handler: () => void): void => {}
