import { SLIDE } from './windows'

/** Opens a page once the window that the same press has closed is gone. The timer outlives that window. */
export const afterWindow = (open: () => void): void => {
  setTimeout(open, SLIDE)
}
