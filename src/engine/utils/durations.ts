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

/** A duration in parts; the texts that tell one read them as placeholders. */
export interface DurationParts {
  milliseconds: number
  seconds: number
  minutes: number
  hours: number
  days: number
  months: number
  years: number
}

/** Of milliseconds. All whole days stay days: no text has a place for months and years. */
export function getDurationParts(duration: number): DurationParts {
  const whole = (value: number) => Math.trunc(value) + 0 // no -0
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
