import { getOverrides } from './pageAddress.web'
import type { Restart } from './restartTypes'

export const restart: Restart = async ({ isFresh = false } = {}) => {
  if (isFresh) window.location.replace(`/${getOverrides()}`)
  else window.location.reload()
}

/** A fresh start has a URL of its own here: no link is left over from the start before. */
export const takeFreshStart = async (): Promise<boolean> => false
