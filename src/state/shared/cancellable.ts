import type { RequestHandle } from '@/engine/api'

export interface Cancellable {
  signal?: AbortSignal
}

/** Sends a request and returns its response. Rejects if `signal` aborts. */
export const answerUnlessCancelled = async <Answer>(
  signal: AbortSignal | undefined,
  call: () => Promise<RequestHandle<Answer>>,
): Promise<Answer> => {
  if (signal?.aborted) throw new Error('Request cancel')
  const { request, cancel } = await call()
  // `signal` may have aborted while the token was being read.
  if (signal?.aborted) cancel()
  signal?.addEventListener('abort', cancel)
  return request
}
