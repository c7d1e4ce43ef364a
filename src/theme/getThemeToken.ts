import { getValueAtPath } from '@/engine/utils/values'

/** Returns the edition's value at a path such as "signup.backgroundColor", or the usual value. */
export const getThemeToken = <Value>(theme: object, path: string, usual: Value): Value =>
  getValueAtPath(theme, path, usual) as Value
