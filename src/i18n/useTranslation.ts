import { useSyncExternalStore } from 'react'
import { i18n } from './translations'

/** `t` for pieces that cannot reach the store. They are drawn again when the texts change. */
export const useTranslation = () => {
  useSyncExternalStore(subscribe, () => i18n.instance)
  useSyncExternalStore(subscribe, () => i18n.instance?.resolvedLanguage)
  return i18n.t
}

const subscribe = (redraw: () => void) => {
  const registrations = [i18n.on('loaded', redraw), i18n.on('languageChanged', redraw)]
  return () => registrations.forEach(end => end())
}
