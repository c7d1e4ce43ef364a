/** A plain request beside the services. Rejects on every status that tells a failure. */
export const fetchJson = async <Answer>(address: string, options?: RequestInit) => {
  const answer = await fetch(address, options)
  if (!answer.ok) throw new Error(`${address} was answered with ${answer.status}`)
  return (await answer.json()) as Answer
}
