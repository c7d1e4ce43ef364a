import { mix } from './draw'
import type { Look } from './people/look'
import { ink, slate, sun } from './things'

export type Sport = 'running' | 'cycling' | 'swimming' | 'walking'

export interface Colors {
  primary: string
  secondary: string
  deep: string
}

/** Six people who return in all pictures of an edition, dressed in its colours for its sport. */
export const castOf = (sport: Sport, { primary, secondary }: Colors): Look[] => {
  const tops = [primary, '#FFFFFF', secondary, sun, slate, primary]
  const wears = [sun, secondary, sun, primary, primary, sun]
  return people.map((person, index) => {
    const top = tops[index]!
    if (sport === 'swimming') {
      const suit = index % 2 ? secondary : ink
      const cap = [sun, primary, '#FF7A59', secondary, sun, primary][index]!
      return {
        ...person,
        headWear: 'swimCap',
        wear: cap,
        isBarefoot: true,
        top: person.hasBeard || person.hairStyle === 'short' ? person.skin : suit,
        bottom: suit,
        shoes: person.skin,
      }
    }
    return {
      ...person,
      headWear:
        sport === 'cycling' ? 'helmet' : index === 1 && sport === 'running' ? 'band' : 'none',
      wear: wears[index]!,
      isDressedLong: sport === 'walking',
      top,
      bottom: sport === 'walking' && index % 2 ? mix(slate, ink, 0.3) : ink,
      shoes: top === sun ? secondary : sun,
    }
  })
}

const people = [
  { skin: '#F2B38B', hair: '#7A4226', hairStyle: 'tail' },
  { skin: '#8D5A3C', hair: '#1F2433', hairStyle: 'curls' },
  { skin: '#C98A5E', hair: '#2B2330', hairStyle: 'short', hasBeard: true },
  { skin: '#E9A67C', hair: '#2B2330', hairStyle: 'long' },
  { skin: '#F2B38B', hair: '#D9A05B', hairStyle: 'bun' },
  { skin: '#F2B38B', hair: '#4A3328', hairStyle: 'short' },
] satisfies Partial<Look>[]
