/** A browser has no developer menu. Parameters in the page's URL take its place. */
export const addDeveloperMenuItem = (_title: string, _handler: () => void): void => {}
