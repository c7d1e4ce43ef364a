/**
 * Icons made of plain HTML and SVG elements, for web pages only: phones cannot render them. Some of
 * their names also exist in the phone's icon sets, so no other index exports them.
 */
import type { ComponentType } from 'react'
import * as drawings from './drawings'
import { outlines } from './outlines'
import { withIcon, withRotate, withSvg, type WebIconProps } from './wrappers'

export { withIcon, withRotate, withSvg, type WebIconProps }

const { filled, sport } = drawings

const icon = (name: string, viewBox: string, shapes: ComponentType<WebIconProps>) =>
  withIcon({ name })(withSvg({ viewBox })(shapes))

const move = (x: number, y: number) => `translate(${x.toFixed(6)}, ${y.toFixed(6)})`

export const Cycling = icon('cycling', '0 0 21 21', sport(outlines.cycling, move(-7, -7)))
export const Hiking = icon('hiking', '0 0 19 21', sport(outlines.hiking, move(-7, -7)))
export const Running = icon('running', '0 0 20 23', sport(outlines.running, move(-8, -6)))
export const Skiing = icon(
  'skiing',
  '0 0 25 25',
  sport(outlines.skiing, move(-5, -5), { fillRule: 'nonzero', innerTranslation: move(5, 5) }),
)
export const Swimming = icon('swimming', '0 0 20 15', sport(outlines.swimming, move(-7, -10)))
export const Walking = icon(
  'walking',
  '0 0 16 23',
  sport(outlines.walking, move(-10, -6), { fillRule: undefined }),
)
export const Workout = icon('workout', '0 0 20 20', sport(outlines.workout, move(-8, -8)))

export const AddFriend = icon('add-friend', '0 0 14 13', filled(outlines.addFriend))
export const ArrowSelect = icon('arrow-select', '0 -2 10 10', withRotate(drawings.Chevron))
export const ArrowTail = icon('arrow-button', '0 -2 15 15', withRotate(drawings.Arrow))
export const Bell = icon('bell', '0 0 18 24', filled(outlines.bell))
export const Coins = icon('coins', '0 0 17 17', filled(outlines.coins))
export const Distance = icon('distance', '0 0 24 24', filled(outlines.distance))
export const Download = icon('download', '0 0 10 11', drawings.Tray)
export const Flag = icon('flag', '0 0 11 12', filled(outlines.flag))
export const Gift = icon('gift', '0 0 21 21', drawings.GiftSticker)
export const GiftFull = icon('giftFull', '0 0 18 18', filled(outlines.giftFull))
export const Help = icon('help', '0 0 24 24', filled(outlines.help))
export const Lock = icon('lock', '0 0 12 16', filled(outlines.lock))
export const Logout = icon('logout', '0 0 16 18', filled(outlines.logout))
export const Mark = icon('mark', '0 0 10 10', filled(outlines.mark))
export const More = icon('more', '0 0 26 26', drawings.Dots)
export const Ok = icon('ok', '0 0 13 10', filled(outlines.ok))
export const Points = icon('points', '0 0 8 16', filled(outlines.points))
export const Search = icon('search', '0 0 16 16', filled(outlines.search))
export const Star = icon('star', '0 0 13 12', drawings.FivePoints)
export const Sync = icon('sync', '0 0 12 12', filled(outlines.sync, 'fill'))
export const Unlock = icon('unlock', '0 0 10 14', filled(outlines.unlock))
export const User = icon('user', '0 0 19 19', drawings.Person)
export const Warning = icon('warning', '0 0 16 14', filled(outlines.warning))
export const WarningRound = icon('warning round', '0 0 23 23', filled(outlines.warningRound))
export const Facebook = icon('facebook', '0 0 9 18', filled(outlines.facebook))
export const Instagram = icon('instagram', '0 0 19 19', filled(outlines.instagram))
export const Twitter = icon('twitter', '0 0 48 48', filled(outlines.twitter))
export const Linkedin = icon('linkedin', '-1 1 24 28', drawings.LinkedinLetters)
export const Strava = icon('strava', '0 0 12 16', drawings.StravaChevrons)
export const Calendar = icon('calendar', '0 0 23 24', filled(outlines.calendar))
export const Team = icon('team', '0 0 24 20', filled(outlines.team))
export const PhoneStep = icon('phoneStep', '0 0 15 20', filled(outlines.phoneStep))
