import { useSyncExternalStore } from 'react'
import { i18n } from './translations'

/** Returns `t` for components that cannot use the store, and re-renders them when the texts change. */
export const useTranslation = () => {
  useSyncExternalStore(subscribe, () => i18n.instance)
  useSyncExternalStore(subscribe, () => i18n.instance?.resolvedLanguage)
  return i18n.t
}

const subscribe = (redraw: () => void) => {
  const registrations = [i18n.on('loaded', redraw), i18n.on('languageChanged', redraw)]
  return () => registrations.forEach(end => end())
}
