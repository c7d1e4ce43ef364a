import { face } from '../fontFace'

export const lato = [
  face(400, 'Lato_400Regular', require('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf')),
  face(700, 'Lato_700Bold', require('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf')),
  face(900, 'Lato_900Black', require('@expo-google-fonts/lato/900Black/Lato_900Black.ttf')),
]
