import { face } from '../fontFace'

export const workSans = [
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
