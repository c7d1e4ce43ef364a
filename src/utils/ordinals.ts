import * as ordinals from 'make-plural/ordinals'
import { i18n } from '@/i18n'

type Rule = (number: number) => string

// The phone's script engine may lack these rules.
const rules: Partial<Record<string, Rule>> = ordinals

/** What stands behind a rank: "st", "nd", "rd" or "th" in English. */
export const getOrdinals = (number: number, language?: string | null): string => {
  if (!language) return ''
  const rule = rules[language] ?? rules[language.split('-')[0] as string]
  return rule ? i18n.t(`ranking_${rule(number)}`) : ''
}
