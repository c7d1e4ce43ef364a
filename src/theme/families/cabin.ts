import { face } from '../fontFace'

export const cabin = [
  face(500, 'Cabin_500Medium', require('@expo-google-fonts/cabin/500Medium/Cabin_500Medium.ttf')),
  face(700, 'Cabin_700Bold', require('@expo-google-fonts/cabin/700Bold/Cabin_700Bold.ttf')),
]
