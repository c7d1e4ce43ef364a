type FormatOptions = Intl.NumberFormatOptions & { locale?: string }

const formatters = new Map<string, Intl.NumberFormat>()

/** Makes one formatter for each set of options: making one costs far more than using it. */
export function getNumberFormatter({ locale, ...options }: FormatOptions = {}): Intl.NumberFormat {
  const key = JSON.stringify([locale, options])
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(locale, options)
  formatters.set(key, formatter)
  return formatter
}

/** "-" for a missing value, and where the platform cannot format. */
export function formatNumber(value: number | null | undefined, options?: FormatOptions): string {
  if (value === undefined || value === null) return '-'
  try {
    // Not every font has the narrow blank.
    return getNumberFormatter(options)
      .format(value)
      .replace(/\u202f/g, ' ')
  } catch {
    return '-'
  }
}

const MILLISECONDS = {
  days: 86_400_000,
  hours: 3_600_000,
  minutes: 60_000,
  seconds: 1000,
  milliseconds: 1,
}

export interface DurationOptions {
  duration?: number | null
  unit?: keyof typeof MILLISECONDS
  /** d, h, m and s, doubled for two digits; other texts stand in square brackets. */
  format?: string
  /** Cut off once where the text begins with it. */
  unneededStart?: string | null
  /** Leaves out leading parts that are zero. */
  trim?: boolean
}

export function getFormattedDuration({
  duration,
  unit = 'seconds',
  format = 'h:mm:ss',
  unneededStart = '0:',
  trim = false,
}: DurationOptions): string {
  // Whole milliseconds first: 1.15 hours are a hair less than 4140 seconds otherwise.
  const whole = writeDuration(Math.round((duration || 0) * MILLISECONDS[unit]), format)
  const text = trim ? whole.replace(/^(0+\D+)*0?(?=\d)/, '') : whole
  return unneededStart && text.startsWith(unneededStart) ? text.slice(unneededStart.length) : text
}

/** The largest part of the template holds all that is left: 25 hours stay 25 hours. */
function writeDuration(milliseconds: number, template: string): string {
  const letters = template.replace(/\[[^\]]*\]/g, '')
  const values: Record<string, number> = {}
  let rest = milliseconds
  for (const part of ['days', 'hours', 'minutes', 'seconds'] as const) {
    const letter = part.charAt(0)
    if (!letters.includes(letter)) continue
    values[letter] = Math.floor(rest / MILLISECONDS[part])
    rest %= MILLISECONDS[part]
  }
  return template.replace(
    /\[([^\]]*)\]|([dhms])\2*/g,
    (token, escaped?: string) =>
      escaped ?? String(values[token.charAt(0)]).padStart(token.length, '0'),
  )
}
