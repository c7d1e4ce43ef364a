export const METRIC_SYSTEM = 'metric'
export const IMPERIAL_SYSTEM = 'imperial'

// The names of each unit, matched exactly. The first is the symbol that members see.
export const MILLIMETRES = ['mm', 'milimetres', 'milimetre', 'milimeters', 'milimeter']
export const CENTIMETRES = ['cm', 'centimetres', 'centimetre', 'centimeters', 'centimeter']
export const METRES = ['m', 'metres', 'metre', 'meters', 'meter']
export const KILOMETRES = ['km', 'kilometres', 'kilometre', 'kilometers', 'kilometer']
export const INCHES = ['in', 'inch', 'inches']
export const FEET = ['ft', 'feet', 'foot', 'feets', 'foots']
export const YARDS = ['yd', 'yard', 'yards']
export const MILES = ['mi', 'mile', 'miles']

interface Unit {
  names: string[]
  toMetres: (value: number) => number
  fromMetres: (metres: number) => number
  /** Symbol of the unit that replaces this one in the imperial system. */
  imperial?: string
  /** Symbol of the unit that replaces this one in the metric system. */
  metric?: string
}

const UNITS: Unit[] = [
  { names: MILLIMETRES, toMetres: mm => mm * 0.001, fromMetres: m => m * 1000, imperial: 'in' },
  { names: CENTIMETRES, toMetres: cm => cm * 0.01, fromMetres: m => m * 100, imperial: 'in' },
  { names: METRES, toMetres: m => m, fromMetres: m => m, imperial: 'ft' },
  { names: KILOMETRES, toMetres: km => km * 1000, fromMetres: m => m / 1000, imperial: 'mi' },
  { names: INCHES, ...perMetre(39.370079), metric: 'cm' },
  { names: FEET, ...perMetre(3.28084), metric: 'cm' },
  { names: YARDS, ...perMetre(1.093613), metric: 'm' },
  { names: MILES, ...perMetre(0.000621371), metric: 'km' },
]

/** Rounds to six decimals at most. A string is read by the number at its start. */
export function convertUnit(
  value: number | string | null | undefined,
  fromUnit: string,
  toUnit: string,
): number {
  const number = typeof value === 'string' ? parseFloat(value) : value
  const from = findUnit(fromUnit)
  const to = findUnit(toUnit)
  if (typeof number !== 'number' || !Number.isFinite(number)) {
    throw new Error('Missing value to convert!')
  }
  if (!from || !to) throw new Error('Unit/Alias not currently supported!')
  return roundToSixDecimals(to.fromMetres(from.toMetres(number)))
}

export interface DistanceOptions {
  from: string
  to: string
  toMeasurementSystem?: string | null
}

/** Converts into `to`, or into the unit that replaces it in the member's measurement system. */
export function convertDistance(
  value: number | string | null | undefined,
  { from, to, toMeasurementSystem }: DistanceOptions,
): { value: number; unit: string } {
  const unit = adaptUnit(to, toMeasurementSystem)
  const isMissing = !value || Number.isNaN(value)
  return { value: isMissing ? 0 : convertUnit(value, from, unit), unit }
}

function adaptUnit(name: string, system?: string | null): string {
  if (!system) return name
  const unit = findUnit(name)
  return (system === IMPERIAL_SYSTEM ? unit?.imperial : unit?.metric) ?? name
}

function findUnit(name: string): Unit | undefined {
  return UNITS.find(({ names }) => names.includes(name))
}

function perMetre(units: number): Pick<Unit, 'toMetres' | 'fromMetres'> {
  return { toMetres: value => value * (1 / units), fromMetres: metres => metres * units }
}

/** Moves the decimal point in the string: multiplying would make 1.0000025 slightly smaller. */
function roundToSixDecimals(value: number): number {
  if (Number.isInteger(value)) return value
  // Adding 0 makes a negative zero an ordinary one.
  return movePoint(Math.round(movePoint(value, 6)), -6) + 0
}

function movePoint(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e')
  return Number(`${digits}e${Number(exponent) + places}`)
}
