type FormatOptions = Intl.NumberFormatOptions & { locale?: string }

const formatters = new Map<string, Intl.NumberFormat>()

/** Makes one formatter for each set of options: making one costs far more than using it. */
export function getNumberFormatter({ locale, ...options }: FormatOptions = {}): Intl.NumberFormat {
  const key = JSON.stringify([locale, options])
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(locale, options)
  formatters.set(key, formatter)
  return formatter
}

/** Returns "-" for a missing value, and if `Intl` throws. */
export function formatNumber(value: number | null | undefined, options?: FormatOptions): string {
  if (value === undefined || value === null) return '-'
  try {
    // Some fonts lack the narrow no-break space.
    return getNumberFormatter(options)
      .format(value)
      .replace(/\u202f/g, ' ')
  } catch {
    return '-'
  }
}

/** "12 345", in every language. */
export function formatNumberWithThousandSeparators(value: unknown): string {
  return typeof value === 'number' && !Number.isNaN(value) ? separateThousands(String(value)) : ''
}

export function separateThousands(digits: string): string {
  return digits.replace(/\d(?=(\d{3})+(?!\d))/g, '$& ')
}
