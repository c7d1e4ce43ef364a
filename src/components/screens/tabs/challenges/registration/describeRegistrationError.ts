import { i18n } from '@/i18n'
import type { RegistrationError } from '@/state/challenge'

/**
 * Returns the message for a failed registration. Servers may send a reason that has no translation
 * yet, which gets a general message.
 */
export const describeRegistrationError = (reason: RegistrationError) => {
  const key = `challenge.registration.error.${reason}`
  return i18n.t(i18n.exists(key) ? key : 'challenge.registration.error.true')
}
