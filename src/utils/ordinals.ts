import * as ordinals from 'make-plural/ordinals'
import { i18n } from '@/i18n'

type Rule = (number: number) => string

// The rules come from a library, since a phone's JavaScript engine may lack `Intl.PluralRules`.
const rules: Partial<Record<string, Rule>> = ordinals

/** Returns the ending of a rank, which is "st", "nd", "rd" or "th" in English. */
export const getOrdinals = (number: number, language?: string | null): string => {
  if (!language) return ''
  const rule = rules[language] ?? rules[language.split('-')[0] as string]
  return rule ? i18n.t(`ranking_${rule(number)}`) : ''
}
