import { loadAsync } from 'expo-font'
import { useEffect, useState } from 'react'
import type { TextStyle } from 'react-native'
import { cabin } from './families/cabin'
import { figtree } from './families/figtree'
import { jost } from './families/jost'
import { lato } from './families/lato'
import { montserrat } from './families/montserrat'
import { nunitoSans } from './families/nunitoSans'
import { rubik } from './families/rubik'
import { sourceSans } from './families/sourceSans'
import { workSans } from './families/workSans'
import type { FontFace } from './fontFace'

/**
 * Returns the bundled font file for a theme's font and weight. Style texts with its name alone: a
 * `fontWeight` beside it would make them bold a second time. Fonts that are not bundled, such as
 * "System", have no file.
 */
export const getFontFace = ({
  fontFamily,
  fontWeight,
}: Pick<TextStyle, 'fontFamily' | 'fontWeight'>): FontFace | undefined => {
  const font = fonts[fontFamily ?? '']
  if (!font?.family) return
  // "normal" beside the name of a bold font leaves it bold.
  const wanted = Math.max(font.weight, fontWeight ? toNumber(fontWeight) : 0)
  const distance = ({ weight }: FontFace) => Math.abs(weight - wanted)
  return font.family.reduce((best, face) => (distance(face) <= distance(best) ? face : best))
}

/**
 * Loads the font files of a theme's main font, and returns whether texts can be rendered. An
 * edition uses a single font family.
 */
export const useFonts = ({ font }: { font: TextStyle }): boolean => {
  const [isDone, setIsDone] = useState(false)
  const family = fonts[font.fontFamily ?? '']?.family
  useEffect(() => {
    loadAsync(Object.fromEntries(family?.map(({ name, file }) => [name, file]) ?? []))
      // Better the system's font than no texts.
      .catch(error => console.error('Fonts are missing', error))
      .finally(() => setIsDone(true))
  }, [family])
  return isDone
}

const toNumber = (weight: NonNullable<TextStyle['fontWeight']>) =>
  weight === 'bold' ? 700 : Number(weight) || 400

/**
 * The fonts that the editions' themes name, each with its own weight and the free family that
 * stands in for it. Whoever has a licence for one of them changes its row and nothing else.
 * A store build holds only the families of its edition: `scripts/bundler/oneEdition.js` reads these rows.
 */
const fonts: Record<string, { family?: FontFace[]; weight: number }> = {
  'NeuzeitGro-Reg': { family: jost, weight: 400 },
  neuzeitgro_regular: { family: jost, weight: 400 },
  neuzeitgro_bold: { family: jost, weight: 700 },
  neuzeitgro_black: { family: jost, weight: 900 },
  'Dellin-Regular': { family: figtree, weight: 400 },
  'Dellin-Semibold': { family: figtree, weight: 600 },
  'Dellin-Bold': { family: figtree, weight: 700 },
  'SourceSansPro-Regular': { family: sourceSans, weight: 400 },
  'AvenirNext-Regular': { family: nunitoSans, weight: 400 },
  'AvenirNext-Medium': { family: nunitoSans, weight: 500 },
  'AvenirNext-DemiBold': { family: nunitoSans, weight: 600 },
  'avenirnext-regular': { family: nunitoSans, weight: 400 },
  'avenirnext-medium': { family: nunitoSans, weight: 500 },
  'avenirnext-demi': { family: nunitoSans, weight: 600 },
  'avenirnext-bold': { family: nunitoSans, weight: 700 },
  'WorkSans-Light': { family: workSans, weight: 300 },
  'worksans-regular': { family: workSans, weight: 400 },
  'worksans-medium': { family: workSans, weight: 500 },
  'worksans-bold': { family: workSans, weight: 700 },
  'Wigrum-Regular': { family: rubik, weight: 400 },
  'Wigrum-Bold': { family: rubik, weight: 700 },
  'Metropolis-Medium': { family: montserrat, weight: 500 },
  'Metropolis-Bold': { family: montserrat, weight: 700 },
  'Lato-Regular': { family: lato, weight: 400 },
  'Lato-Bold': { family: lato, weight: 700 },
  'Gotham-Medium': { family: montserrat, weight: 500 },
  'Gotham-Bold': { family: montserrat, weight: 700 },
  'Agenda-Medium': { family: cabin, weight: 500 },
  'Agenda-Bold': { family: cabin, weight: 700 },
}
