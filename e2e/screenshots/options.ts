import type { PhoneSystem } from '../phoneInsets'

/** The command-line options that `scripts/screenshots.mjs` has read. */
export const options = JSON.parse(process.env.SCREENSHOTS ?? '{}') as Record<
  'edition' | 'mode' | 'language' | 'size' | 'only',
  string
> & { os: PhoneSystem }

const [width = 390, height = 844] = options.size.split('x').map(Number)

export const viewport = { width, height }
