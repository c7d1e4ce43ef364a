import { i18n } from '@/i18n'
import type { RegistrationError } from '@/state/challenge'

/** Servers come up with new reasons sooner than the catalogue gets their texts. */
export const describeRegistrationError = (reason: RegistrationError) => {
  const key = `challenge.registration.error.${reason}`
  return i18n.t(i18n.exists(key) ? key : 'challenge.registration.error.true')
}
