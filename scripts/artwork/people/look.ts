import { path, type Group, filled, group, mix } from '../draw'

type HairStyle = 'short' | 'bun' | 'tail' | 'curls' | 'long'
type HeadWear = 'none' | 'band' | 'helmet' | 'swimCap'

/** What one person looks like. */
export interface Look {
  skin: string
  hair: string
  hairStyle: HairStyle
  headWear?: HeadWear
  /** Colour of head band, helmet or swimming cap. */
  wear?: string
  top: string
  bottom: string
  shoes: string
  /** Legs and arms covered, as in town. */
  isDressedLong?: boolean
  hasBeard?: boolean
  isBarefoot?: boolean
}

export const sizes = { thigh: 45, shank: 44, sole: 8, torso: 50, upperArm: 29, forearm: 27 }

/** A little darker than the shirt, so that an arm stands out in front of it. */
export const sleeve = ({ top }: Look) => mix(top, '#1F2A44', 0.12)

/** Whether the person wears a bathing suit with straps. */
export const isInSuit = ({ isBarefoot, skin, top }: Look) => !!isBarefoot && top !== skin

/** Whether the person wears sports clothes: short sleeves, short trousers, socks. */
export const isInKit = (look: Look) => !look.isDressedLong && !look.isBarefoot

export const foot = ({ isBarefoot, skin, shoes }: Look): Group =>
  isBarefoot
    ? group([
        filled(
          skin,
          ...path('M-5 -8 L4 -8 C5 -3 10 2 15 4 C17 5 17 8 14 8 L-3 8 C-7 8 -6 0 -5 -8 Z'),
        ),
      ])
    : group([
        filled('#D9E1E9', ...path('M-7 5 L16 5 C18 5 18 8.6 15 8.6 L-5 8.6 C-8 8.6 -8 5 -7 5 Z')),
        filled(
          shoes,
          ...path(
            'M-6 -5 C-2 -3 2 -4 4 -5 C7 -1 12 0 15 2 C17 3 17 5.6 16 6 L-7 6 C-8.4 3 -7.4 -2 -6 -5 Z',
          ),
        ),
      ])
