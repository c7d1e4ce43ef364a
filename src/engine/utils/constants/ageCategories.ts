import { getAge, type DateValue } from '../age'

interface AgeBand {
  name: string
  /** Whole years, both included. */
  boundary: { min: number; max: number }
}

const TOP = Number.MAX_SAFE_INTEGER

const band = (name: string, min: number, max: number): AgeBand => ({ name, boundary: { min, max } })

const fiveYearBands = (from: number, to: number): AgeBand[] =>
  Array.from({ length: (to - from) / 5 }, (_, index) => {
    const min = from + index * 5
    return band(`${min}-${min + 4}`, min, min + 4)
  })

const scheme = (bands: AgeBand[]) => ({
  GET_CATEGORIES: bands.map(({ name }) => name),
  getCategoryFromBirthday(birthday?: DateValue, date?: DateValue): string | undefined {
    const age = getAge(birthday, date)
    if (age === undefined) return undefined
    return bands.find(({ boundary }) => boundary.min <= age && age <= boundary.max)?.name
  },
})

/** The age bands of race rankings, by scheme. Clients choose one in `ageCategories.categories`. */
export const AGE_CATEGORIES = {
  KESSAT: scheme([band('18-24', 18, 24), ...fiveYearBands(25, 80), band('80+', 80, TOP)]),
  JUNDLE: scheme([band('18-24', 18, 24), ...fiveYearBands(25, 80), band('80 and Over', 80, TOP)]),
  VANDREL: scheme([band('-19', 0, 19), ...fiveYearBands(20, 60), band('60+', 60, TOP)]),
}

export type AgeScheme = keyof typeof AGE_CATEGORIES
