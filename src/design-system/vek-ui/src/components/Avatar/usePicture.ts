import { useState } from 'react'

/** Whether a picture can be shown. One that failed gives way, until there is another address. */
export const usePicture = (address: string | undefined) => {
  const [tried, setTried] = useState({ address, hasFailed: false })
  if (tried.address !== address) setTried({ address, hasFailed: false })
  return {
    isShown: Boolean(address) && !(tried.address === address && tried.hasFailed),
    onError: () => setTried({ address, hasFailed: true }),
  }
}
