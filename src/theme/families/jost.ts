import { face } from '../fontFace'

export const jost = [
  face(400, 'Jost_400Regular', require('@expo-google-fonts/jost/400Regular/Jost_400Regular.ttf')),
  face(700, 'Jost_700Bold', require('@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf')),
  face(900, 'Jost_900Black', require('@expo-google-fonts/jost/900Black/Jost_900Black.ttf')),
]
