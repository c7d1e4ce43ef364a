import { face } from '../fontFace'

export const sourceSans = [
  face(
    400,
    'SourceSans3_400Regular',
    require('@expo-google-fonts/source-sans-3/400Regular/SourceSans3_400Regular.ttf'),
  ),
]
