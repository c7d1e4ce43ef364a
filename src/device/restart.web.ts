import { getOverrides } from './pageAddress.web'
import type { Restart } from './restartTypes'

export const restart: Restart = async ({ isFresh = false } = {}) => {
  if (isFresh) window.location.replace(`/${getOverrides()}`)
  else window.location.reload()
}

/** The address itself is new. */
export const takeFreshStart = async (): Promise<boolean> => false
