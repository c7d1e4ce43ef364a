import { face } from '../fontFace'

export const rubik = [
  face(
    400,
    'Rubik_400Regular',
    require('@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf'),
  ),
  face(700, 'Rubik_700Bold', require('@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf')),
  face(900, 'Rubik_900Black', require('@expo-google-fonts/rubik/900Black/Rubik_900Black.ttf')),
]
