import { drawing } from './drawing'

export const TrashIcon = drawing(
  'TrashIcon',
  'M9 1h6l1 2.5h5.5v2.5h-19v-2.5h5.5zM4 7.5h16l-1 13.5a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2zM8.5 10.5v9.5h2v-9.5zM13.5 10.5v9.5h2v-9.5z',
  { size: 24 },
)
