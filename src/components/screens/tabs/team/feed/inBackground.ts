import type { RequestHandle } from '@/engine/api'

/**
 * Sends a request to the interactions service without waiting for the response. A failure is
 * ignored.
 */
export const inBackground = (call: Promise<RequestHandle | undefined>) => {
  call.then(handle => handle?.request).catch(() => {})
}
