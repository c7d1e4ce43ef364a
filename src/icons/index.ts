import { baseTheme } from '@/theme'
import { checks } from './checkInputs'
import { checkedIcon, fixedIcon, outlineIcon, squareIcon, unscaledIcon } from './outlineIcon'
import { outlines } from './outlines'

// Callers import icons only from this index. An icon with a single outline needs no file of its
// own: add the outline to outlines.ts, fitted by scripts/fitOutline.mjs, and a row for the icon
// below.

export { Add } from './Add'
export { Alert } from './Alert'
export { CircleIcon } from './CircleIcon'
export { CloseRound } from './CloseRound'
export { Contact } from './Contact'
export { Dashboard } from './Dashboard'
export { EditCircle } from './EditCircle'
export { Globe } from './Globe'
export { HandShake } from './HandShake'
export { IconError } from './IconError'
export { Laurel } from './Laurel'
export { Logout } from './Logout'
export { LongArrow } from './LongArrow'
export { Mail } from './Mail'
export { Bronze, Gold, Silver } from './medals'
export { MobileApps } from './MobileApps'
export { Playstore } from './Playstore'
export { Position } from './Position'
export { PrivacyIcon } from './PrivacyIcon'
export { Profile } from './Profile'
export { Success } from './Success'
export { Sync } from './Sync'
export { TC } from './TC'

const { grey60 } = baseTheme.colors
const black = '#000000'
const white = '#ffffff'

export const Arrow = outlineIcon('Arrow', outlines.arrow, [16, 16], { color: white })
export const Calendar = outlineIcon('Calendar', outlines.calendar, [24, 24], { color: white })
export const Circle = outlineIcon('Circle', outlines.circle, [3, 3], { color: grey60 })
export const Close = outlineIcon('Close', outlines.close, [11, 11], { color: white })
export const Cycling = outlineIcon('Cycling', outlines.cycling, [16, 16], {
  size: [18, 15],
  color: '#73c2ae',
})
export const Distance = outlineIcon('Distance', outlines.distance, [24, 24], { color: white })
export const Flag = outlineIcon('Flag', outlines.flag, [18, 22], {
  size: [22, 18],
  color: '#ff6A0d',
})
export const Friends = outlineIcon('Friends', outlines.friends, [16, 16], { color: black })
export const Gift = outlineIcon('Gift', outlines.gift, [21, 21], { color: black })
export const Heart = outlineIcon('Heart', outlines.heart, [24, 22], { color: white })
export const Help = outlineIcon('Help', outlines.help, [22, 22], { color: '#2196f3' })
export const LeftArrow = outlineIcon('LeftArrow', outlines.leftArrow, [10, 16], {
  size: [11, 11],
  color: white,
})
export const Location = outlineIcon('Location', outlines.location, [11, 16], {
  size: [11, 11],
  color: white,
})

export const BonusStar = checkedIcon('BonusStar', outlines.bonusStar, 'none', {
  size: [16, 16],
  color: white,
})
export const Challenges = checkedIcon('Challenges', outlines.challenges, [18, 22], {
  color: '#1278A7',
})
export const QuestionMark = checkedIcon(
  'QuestionMark',
  outlines.questionMark,
  [24, 24],
  {},
  checks.size,
)
export const Rankings = checkedIcon(
  'Rankings',
  outlines.rankings,
  [24, 24],
  { size: [8, 15], color: '#fea932' },
  checks.sizeAndOptionalColor,
)
export const Rewards = checkedIcon('Rewards', outlines.rewards, [22, 22], { color: '#e52330' })
export const Running = checkedIcon('Running', outlines.running, [14, 16], {
  size: [15, 18],
  scale: 1.2,
  color: '#e97730',
})
export const Settings = checkedIcon('Settings', outlines.settings, [16, 16], { color: white })
export const Share = checkedIcon('Share', outlines.share, [18, 18], { color: white })
export const Skiing = checkedIcon('Skiing', outlines.skiing, [16, 16], {
  size: [13, 15],
  scale: 1.4,
  color: '#e52330',
})
export const Star = checkedIcon('Star', outlines.star, [22, 21], {
  size: [21, 22],
  color: '#F8D064',
})
export const Swimming = checkedIcon('Swimming', outlines.swimming, [16, 12], {
  size: [15, 13],
  scale: 1.5,
  color: '#1278a7',
})
export const Team = checkedIcon(
  'Team',
  outlines.team,
  [30, 25],
  { size: [25, 30], color: black },
  checks.sizeAndOptionalColor,
)
export const Thunder = checkedIcon(
  'Thunder',
  outlines.thunder,
  [8, 15],
  {},
  checks.sizeAndOptionalColor,
)
export const Tick = checkedIcon('Tick', outlines.tick, [14, 11], { color: grey60 })
export const Times = checkedIcon('Times', outlines.times, [11, 11], { color: '#f24949' })
export const Walking = checkedIcon('Walking', outlines.walking, [11, 16], {
  size: [13, 20],
  color: '#ae23a3',
})
export const Warning = checkedIcon(
  'Warning',
  outlines.warning,
  [22, 22],
  { size: [8, 15], color: '#FFC72F' },
  checks.sizeAndOptionalColor,
)
export const Workout = checkedIcon('Workout', outlines.workout, [16, 16], {
  size: [15, 20],
  color: white,
})

export const HelpIcon = squareIcon('HelpIcon', outlines.helpIcon, [16, 16])
export const VandrelLogo = squareIcon('VandrelLogo', outlines.vandrelLogo, [24, 24])
export const WarningRoundIcon = squareIcon('WarningRoundIcon', outlines.warningRoundIcon, 'none', {
  size: [16, 16],
  color: '#F24949',
})

export const CheckSuccess = unscaledIcon('CheckSuccess', outlines.checkSuccess, [16, 14])
export const ThreeDotsOption = unscaledIcon('ThreeDotsOption', outlines.threeDots, 'none', {
  size: [24, 24],
})

export const Explorer = fixedIcon('Explorer', outlines.explorer, 'none', {
  size: [18, 22],
  color: black,
})
export const More = fixedIcon('More', outlines.more, [24, 6])
