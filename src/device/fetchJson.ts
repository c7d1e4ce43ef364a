import axios, { type AxiosRequestConfig } from 'axios'

type Options = Pick<AxiosRequestConfig, 'data' | 'headers' | 'method' | 'signal'>

/**
 * Sends a request without the API client of the services. Rejects on every error status.
 *
 * Does not use `fetch`, which on iOS waits for ever for the rest of a response that has broken off,
 * as one does when the member leaves the application.
 */
export const fetchJson = async <Answer>(address: string, options?: Options): Promise<Answer> => {
  const answer = await axios
    .request<string>({
      ...options,
      url: address,
      responseType: 'text',
      validateStatus: () => true,
    })
    // Drops the errors of axios, which contain the whole request.
    .catch(() => undefined)
  if (!answer) throw new Error(`${address} was not answered`)
  if (answer.status < 200 || answer.status >= 300) {
    throw new Error(`${address} was answered with ${answer.status}`)
  }
  return JSON.parse(answer.data) as Answer
}
