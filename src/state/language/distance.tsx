import { useState, type ComponentType } from 'react'
import {
  asDistance,
  numberFormat,
  type CurrentLanguage,
  type DistanceOptions,
} from '@/engine/utils/challenge/distance'
import { i18n } from '@/i18n'
import { withI18n } from './injectors'

interface LabelledDistance {
  value: string
  label?: string
}

/**
 * Formats a distance in metres for the member. Without a `unit`, short distances stay in the small
 * unit.
 */
export function AsDistance(
  metres: number | string,
  options: DistanceOptions & { asObject: true; valueOnly?: false; labelOnly?: false },
): LabelledDistance
export function AsDistance(
  metres: number | string,
  options?: DistanceOptions & { asObject?: false },
): string
export function AsDistance(metres: number | string, options: DistanceOptions = {}) {
  const distance = writeDistance(metres, { ...options, unit: options.unit ?? '' }, i18n.t, i18n)
  if (typeof distance === 'string') return distance
  return distance.label ? distance : { value: distance.value }
}

const writeDistance = asDistance as (
  metres: number | string,
  options: DistanceOptions,
  ...texts: [t: typeof i18n.t, i18n: CurrentLanguage]
) => string | LabelledDistance

/**
 * Formats a number for the member's language. Accepts the options of a distance, but ignores their
 * `unit`.
 */
export const formatNumber = (
  value?: number | null,
  { unit: _ofDistance, ...options }: DistanceOptions = {},
) => numberFormat(value, options, i18n)

interface DistanceInput {
  /** The prop that contains the distance in metres. */
  name: string
  /** `value` is a template: "{value} {label}" */
  format?: DistanceOptions & { value?: string }
}

/** Replaces the metres in a prop with the formatted distance. Formats it only once, on mount. */
export const withDistance =
  ({ prop: { name, format } }: { prop: DistanceInput }) =>
  <Props extends object>(Screen: ComponentType<Props>) => {
    const Measured = (own: Props) => {
      const [distance] = useState(() => write(own[name as keyof Props] as number, format))
      return <Screen {...own} {...{ [name]: distance }} />
    }
    return withI18n(Measured as ComponentType<object>)
  }

const write = (metres: number, { value: template, ...options }: DistanceInput['format'] = {}) => {
  const distance = AsDistance(metres, {
    ...options,
    asObject: true,
    valueOnly: false,
    labelOnly: false,
  })
  if (options.asObject) return distance
  if (!distance.value || distance.value === '0') return undefined
  return template
    ? template.replaceAll('{value}', distance.value).replaceAll('{label}', distance.label ?? '')
    : distance.value
}
