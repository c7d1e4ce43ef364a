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
 * The page on which the sports federation issues a licence, signed for one member. Builds without
 * the signing key, as those for browsers, have none. It names the member: never log or track it.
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
