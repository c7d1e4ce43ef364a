import type { Translate } from '@/engine/utils/translate'

/** Returns "Well done, Ann!", or "Well done!" for a member without a first name. */
export const congratulate = (
  t: Translate,
  key: 'challenges.finishers.congrats' | 'ds-challenges.race.panel_congratulation',
  name: string | null | undefined,
) => t(key, name ? { name } : { name: '', context: 'nameless' })
