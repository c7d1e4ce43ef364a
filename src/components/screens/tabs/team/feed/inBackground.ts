import type { RequestHandle } from '@/engine/api'

/** For calls of the interactions service that nobody waits for, and whose failure changes nothing. */
export const inBackground = (call: Promise<RequestHandle | undefined>) => {
  call.then(handle => handle?.request).catch(() => {})
}
