import axios, { type AxiosRequestConfig } from 'axios'
import { limitWait } from './patience'

interface Options extends Pick<AxiosRequestConfig, 'data' | 'headers' | 'method'> {
  signal?: AbortSignal
}

/**
 * Sends a request without the API client of the services. Rejects on every error status, and if
 * there is no response in time.
 *
 * Does not use `fetch`, which on iOS waits for ever for the rest of a response that has broken off,
 * as one does when the member leaves the application.
 */
export const fetchJson = async <Answer>(
  address: string,
  { signal, ...options }: Options = {},
): Promise<Answer> => {
  const abortion = new AbortController()
  const abort = () => abortion.abort()
  if (signal?.aborted) abort()
  signal?.addEventListener('abort', abort)
  const stopWaiting = limitWait(abort)
  const answer = await axios
    .request<string>({
      ...options,
      url: address,
      signal: abortion.signal,
      responseType: 'text',
      validateStatus: () => true,
    })
    // Drops the errors of axios, which contain the whole request.
    .catch(() => undefined)
  stopWaiting()
  if (!answer) throw new Error(`${address} was not answered`)
  if (answer.status < 200 || answer.status >= 300) {
    throw new Error(`${address} was answered with ${answer.status}`)
  }
  return JSON.parse(answer.data) as Answer
}
