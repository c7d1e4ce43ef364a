import { drawing } from './drawing'

export const CameraIcon = drawing(
  'CameraIcon',
  'M9 3h6l1.8 3h3.7a2.5 2.5 0 0 1 2.5 2.5v10a2.5 2.5 0 0 1-2.5 2.5h-17a2.5 2.5 0 0 1-2.5-2.5v-10a2.5 2.5 0 0 1 2.5-2.5h3.7zM12 8a5 5 0 1 0 0 10a5 5 0 0 0 0-10zM12 10a3 3 0 1 0 0 6a3 3 0 0 0 0-6z',
  { size: 24 },
)

export const ImageIcon = drawing(
  'ImageIcon',
  'M3.5 3h17a2.5 2.5 0 0 1 2.5 2.5v13a2.5 2.5 0 0 1-2.5 2.5h-17a2.5 2.5 0 0 1-2.5-2.5v-13a2.5 2.5 0 0 1 2.5-2.5zM3 5v14h18v-14zM7.5 6.8a2 2 0 1 0 0 4a2 2 0 0 0 0-4zM4.8 17.2l3.7-4.4l2.2 2.2l4.3-5.5l4.2 4.7v3z',
  { size: 24 },
)
