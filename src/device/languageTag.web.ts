// The library would work out how every language of the browser writes numbers.
export const getLanguageTag = (): string | undefined => navigator.language

export const setPageLanguage = (tag: string): void => {
  document.documentElement.lang = tag
}
