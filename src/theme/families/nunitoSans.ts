import { face } from '../fontFace'

export const nunitoSans = [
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
