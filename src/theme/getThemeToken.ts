import { getValueAtPath } from '@/engine/utils/values'

/** What the edition sets at a path such as "signup.backgroundColor", else the usual value. */
export const getThemeToken = <Value>(theme: object, path: string, usual: Value): Value =>
  getValueAtPath(theme, path, usual) as Value
