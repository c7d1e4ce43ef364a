import type { RequestHandle } from '@/engine/api'

export interface Cancellable {
  signal?: AbortSignal
}

/** The answer to a call. Once the signal is given, nothing leaves and nothing is waited for. */
export const answerUnlessCancelled = async <Answer>(
  signal: AbortSignal | undefined,
  call: () => Promise<RequestHandle<Answer>>,
): Promise<Answer> => {
  if (signal?.aborted) throw new Error('Request cancel')
  const { request, cancel } = await call()
  // It may have been given while the token was read.
  if (signal?.aborted) cancel()
  signal?.addEventListener('abort', cancel)
  return request
}
