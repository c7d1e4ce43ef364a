import type { Restart } from './restartTypes'

export const restart: Restart = async ({ isFresh = false } = {}) => {
  if (isFresh) window.location.replace(`/${getOverrides()}`)
  else window.location.reload()
}

/** What a test build shows is no part of the link. */
const getOverrides = () => {
  const kept = [...new URLSearchParams(window.location.search)].filter(([name]) =>
    ['os', 'platform'].includes(name),
  )
  return kept.length ? `?${new URLSearchParams(kept)}` : ''
}

/** The address itself is new. */
export const takeFreshStart = async (): Promise<boolean> => false
