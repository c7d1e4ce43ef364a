import { loadAsync } from 'expo-font'
import { useEffect, useState } from 'react'
import type { TextStyle } from 'react-native'

/** A packaged font file. It keeps its own name, under which it is also loaded. */
export interface FontFace {
  name: string
  weight: number
  /** What the bundler gives for the file. */
  file: number
}

/**
 * The face for a font and a weight as themes name them. The file itself has the weight, so a text
 * is drawn with the face's name alone: a weight beside it would be laid on a second time. Fonts
 * that are not packaged, such as "System", have none.
 */
export const getFontFace = ({
  fontFamily,
  fontWeight,
}: Pick<TextStyle, 'fontFamily' | 'fontWeight'>): FontFace | undefined => {
  const font = fonts[fontFamily ?? '']
  if (!font) return
  // "normal" beside the name of a bold font leaves it bold.
  const wanted = Math.max(font.weight, fontWeight ? toNumber(fontWeight) : 0)
  const distance = ({ weight }: FontFace) => Math.abs(weight - wanted)
  return font.family.reduce((best, face) => (distance(face) <= distance(best) ? face : best))
}

/**
 * Loads what stands behind the main font of a theme, and tells when texts can be drawn. An edition
 * writes in one family.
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

const face = (weight: number, name: string, file: number): FontFace => ({ weight, name, file })

const cabin = [
  face(500, 'Cabin_500Medium', require('@expo-google-fonts/cabin/500Medium/Cabin_500Medium.ttf')),
  face(700, 'Cabin_700Bold', require('@expo-google-fonts/cabin/700Bold/Cabin_700Bold.ttf')),
]
const figtree = [
  face(
    400,
    'Figtree_400Regular',
    require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
  ),
  face(
    600,
    'Figtree_600SemiBold',
    require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf'),
  ),
  face(700, 'Figtree_700Bold', require('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf')),
  face(
    900,
    'Figtree_900Black',
    require('@expo-google-fonts/figtree/900Black/Figtree_900Black.ttf'),
  ),
]
const jost = [
  face(400, 'Jost_400Regular', require('@expo-google-fonts/jost/400Regular/Jost_400Regular.ttf')),
  face(700, 'Jost_700Bold', require('@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf')),
  face(900, 'Jost_900Black', require('@expo-google-fonts/jost/900Black/Jost_900Black.ttf')),
]
const lato = [
  face(400, 'Lato_400Regular', require('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf')),
  face(700, 'Lato_700Bold', require('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf')),
  face(900, 'Lato_900Black', require('@expo-google-fonts/lato/900Black/Lato_900Black.ttf')),
]
const montserrat = [
  face(
    500,
    'Montserrat_500Medium',
    require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
  ),
  face(
    700,
    'Montserrat_700Bold',
    require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
  ),
  face(
    900,
    'Montserrat_900Black',
    require('@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf'),
  ),
]
const nunitoSans = [
  face(
    400,
    'NunitoSans_400Regular',
    require('@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf'),
  ),
  face(
    500,
    'NunitoSans_500Medium',
    require('@expo-google-fonts/nunito-sans/500Medium/NunitoSans_500Medium.ttf'),
  ),
  face(
    600,
    'NunitoSans_600SemiBold',
    require('@expo-google-fonts/nunito-sans/600SemiBold/NunitoSans_600SemiBold.ttf'),
  ),
  face(
    700,
    'NunitoSans_700Bold',
    require('@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf'),
  ),
  face(
    900,
    'NunitoSans_900Black',
    require('@expo-google-fonts/nunito-sans/900Black/NunitoSans_900Black.ttf'),
  ),
]
const rubik = [
  face(
    400,
    'Rubik_400Regular',
    require('@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf'),
  ),
  face(700, 'Rubik_700Bold', require('@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf')),
  face(900, 'Rubik_900Black', require('@expo-google-fonts/rubik/900Black/Rubik_900Black.ttf')),
]
const sourceSans = [
  face(
    400,
    'SourceSans3_400Regular',
    require('@expo-google-fonts/source-sans-3/400Regular/SourceSans3_400Regular.ttf'),
  ),
]
const workSans = [
  face(
    300,
    'WorkSans_300Light',
    require('@expo-google-fonts/work-sans/300Light/WorkSans_300Light.ttf'),
  ),
  face(
    400,
    'WorkSans_400Regular',
    require('@expo-google-fonts/work-sans/400Regular/WorkSans_400Regular.ttf'),
  ),
  face(
    500,
    'WorkSans_500Medium',
    require('@expo-google-fonts/work-sans/500Medium/WorkSans_500Medium.ttf'),
  ),
  face(
    700,
    'WorkSans_700Bold',
    require('@expo-google-fonts/work-sans/700Bold/WorkSans_700Bold.ttf'),
  ),
  face(
    900,
    'WorkSans_900Black',
    require('@expo-google-fonts/work-sans/900Black/WorkSans_900Black.ttf'),
  ),
]

/**
 * The fonts that the editions' themes name, each with its own weight and the free family that
 * stands in for it. Whoever has a licence for one of them changes its row and nothing else.
 */
const fonts: Record<string, { family: FontFace[]; weight: number }> = {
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
