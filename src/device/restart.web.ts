import { getOverrides } from './pageAddress.web'
import type { Restart } from './restartTypes'

export const restart: Restart = async ({ isFresh = false } = {}) => {
  if (isFresh) window.location.replace(`/${getOverrides()}`)
  else window.location.reload()
}
