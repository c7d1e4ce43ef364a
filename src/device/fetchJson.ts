import axios, { type AxiosRequestConfig } from 'axios'

type Options = Pick<AxiosRequestConfig, 'data' | 'headers' | 'method' | 'signal'>

/**
 * A plain request beside the services. Rejects on every status that tells a failure.
 *
 * Not with `fetch`: on iOS it waits for ever for the rest of an answer that has broken off, as one
 * does when the member leaves the application.
 */
export const fetchJson = async <Answer>(address: string, options?: Options): Promise<Answer> => {
  const answer = await axios
    .request<string>({
      ...options,
      url: address,
      responseType: 'text',
      validateStatus: () => true,
    })
    // The client's own errors hold the whole request.
    .catch(() => undefined)
  if (!answer) throw new Error(`${address} was not answered`)
  if (answer.status < 200 || answer.status >= 300) {
    throw new Error(`${address} was answered with ${answer.status}`)
  }
  return JSON.parse(answer.data) as Answer
}
