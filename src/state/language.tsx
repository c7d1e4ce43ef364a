import { useMemo, type ComponentType } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import {
  changeLanguage,
  getAppLanguage,
  getIsAppLanguageInit,
  getIsI18nLoaded,
  getSupportedLanguagesDefault,
  getSupportedLanguagesList,
  i18n,
  initAppLanguage,
} from '@/i18n'
import type { QelStore, RootState } from './getQelStore'

const useLanguage = () => {
  const dispatch = useDispatch<QelStore['dispatch']>()
  const actions = useMemo(
    () => ({
      initAppLanguage: () => dispatch(initAppLanguage()),
      changeLanguage: (choice: { language: string }) => dispatch(changeLanguage(choice)),
    }),
    [dispatch],
  )
  return {
    ...actions,
    appLanguage: useSelector(getAppLanguage),
    isAppLanguageInit: useSelector(getIsAppLanguageInit),
    isI18nLoaded: useSelector(getIsI18nLoaded),
    supportedLanguagesDefault: useSelector(getSupportedLanguagesDefault),
    supportedLanguagesList: useSelector(getSupportedLanguagesList),
  }
}

/** New functions whenever the texts change, so that what is drawn with them is drawn again. */
const useTranslations = () => {
  const language = useSelector((state: RootState) => state.language)
  return useMemo(
    () => ({
      t: (...args: Parameters<typeof i18n.t>) => i18n.t(...args),
      exists: (...args: Parameters<typeof i18n.exists>) => i18n.exists(...args),
    }),
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [language],
  )
}

export type WithLanguage = ReturnType<typeof useLanguage>
export type WithI18n = ReturnType<typeof useTranslations>

export const injectLanguage = <Props extends object>(Component: ComponentType<Props>) =>
  function Bound(props: Omit<Props, keyof WithLanguage>) {
    return <Component {...({ ...props, ...useLanguage() } as unknown as Props)} />
  }

export const withI18n = <Props extends object>(Component: ComponentType<Props>) =>
  function Translated(props: Omit<Props, keyof WithI18n>) {
    return <Component {...({ ...props, ...useTranslations() } as unknown as Props)} />
  }
