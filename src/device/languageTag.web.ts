// `expo-localization` would compute the number format of every language of the browser.
export const getLanguageTag = (): string | undefined => navigator.language

export const getRegion = (): string | undefined =>
  /^[a-z]+(?:-[a-z]{4})?-([a-z]{2})\b/i.exec(navigator.language)?.[1]

export const setPageLanguage = (tag: string): void => {
  document.documentElement.lang = tag
}
