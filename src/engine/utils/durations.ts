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
  /** `d`, `h`, `m` and `s`, doubled for two digits. Other text goes in square brackets. */
  format?: string
  /** Removed once if the formatted text begins with it. */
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
  // Without rounding, 1.15 hours would be slightly less than 4140 seconds.
  const whole = writeDuration(Math.round((duration || 0) * MILLISECONDS[unit]), format)
  const text = trim ? whole.replace(/^(0+\D+)*0?(?=\d)/, '') : whole
  return unneededStart && text.startsWith(unneededStart) ? text.slice(unneededStart.length) : text
}

/** The largest unit in the template takes the whole rest: without days, 25 hours stay 25 hours. */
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

/** A duration split into units. Translations use these fields as placeholders. */
export interface DurationParts {
  milliseconds: number
  seconds: number
  minutes: number
  hours: number
  days: number
  months: number
  years: number
}

/** Splits milliseconds into units. Months and years stay 0, as no translation shows them. */
export function getDurationParts(duration: number): DurationParts {
  const whole = (value: number) => Math.trunc(value) + 0 // turns -0 into 0
  const milliseconds = Math.round(duration)
  return {
    milliseconds: whole(milliseconds % 1000),
    seconds: whole((milliseconds / MILLISECONDS.seconds) % 60),
    minutes: whole((milliseconds / MILLISECONDS.minutes) % 60),
    hours: whole((milliseconds / MILLISECONDS.hours) % 24),
    days: whole(milliseconds / MILLISECONDS.days),
    months: 0,
    years: 0,
  }
}
