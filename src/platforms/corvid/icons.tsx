import { bolt } from '../shared/drawings'

export const RoundedThunder = bolt(
  'RoundedThunder',
  [0, -3, 22, 26],
  'M12.2 .6Q14.4-1.2 14 1.6L13 8.5h4.8q2 0 .8 1.7L9.8 22.4Q7.6 24.2 8 21.4l1-6.9H4.2q-2 0-.8-1.7z',
)
