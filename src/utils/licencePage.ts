import { hmac } from '@noble/hashes/hmac.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { getELicenceConfig } from '@/config/build'

interface Licensee {
  firstName: string
  lastName: string
  mail: string
}

/**
 * Returns the URL of the page on which the sports federation issues a licence, signed for one
 * member. `undefined` in builds without the signing key, such as those for browsers. The URL
 * contains the member's name and email address: never log or track it.
 */
export const generateWEXAUrl = ({ firstName, lastName, mail }: Licensee): string | undefined => {
  const { accessKey, secretKey, serveur } = getELicenceConfig()
  if (!secretKey) return undefined
  // Each digest is the key of the next one.
  const token = [lastName, firstName, mail].reduce(
    (key, text) => hmac(sha256, key, utf8ToBytes(text)),
    utf8ToBytes(secretKey),
  )
  const [nom, prenom, address] = [lastName, firstName, mail].map(encodeURIComponent)
  return (
    `${serveur}?nom=${nom}&prenom=${prenom}&mail=${address}` +
    `&accesskey=${accessKey}&token=${bytesToHex(token)}`
  )
}
