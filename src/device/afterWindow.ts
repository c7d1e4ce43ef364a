import { SLIDE } from './windows'

/**
 * Opens a page once the modal that the same press has closed is gone. The timer keeps running when
 * that modal unmounts.
 */
export const afterWindow = (open: () => void): void => {
  setTimeout(open, SLIDE)
}
