/** A browser blocks a page that does not open within the press itself. */
export const afterWindow = (open: () => void): void => open()
