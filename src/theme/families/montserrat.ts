import { face } from '../fontFace'

export const montserrat = [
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
