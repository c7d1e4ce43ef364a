import { face } from '../fontFace'

export const figtree = [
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
