import { useState } from 'react'

/** Whether the picture can be shown. One that failed to load is hidden until the URL changes. */
export const usePicture = (address: string | undefined) => {
  const [tried, setTried] = useState({ address, hasFailed: false })
  if (tried.address !== address) setTried({ address, hasFailed: false })
  return {
    isShown: Boolean(address) && !(tried.address === address && tried.hasFailed),
    onError: () => setTried({ address, hasFailed: true }),
  }
}
