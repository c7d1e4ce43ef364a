import { outlines as iconOutlines } from '@/icons/outlines'
import { drawing } from './drawing'
import { outlines } from './outlines'

export * from './sports'
export { CoinsIcon } from './CoinsIcon'
export { GiftIcon } from './GiftIcon'
export { ProvisionalRanking } from './ProvisionalRanking'
export { SearchIcon } from './SearchIcon'
export { ShareAndroid, ShareIOS } from './share'
export { CameraIcon, ImageIcon } from './photoIcons'
export { TrashIcon } from './TrashIcon'
export { WarningIcon } from './WarningIcon'
export { Wheelchair } from './Wheelchair'

export const CalendarCheck = drawing('CalendarCheck', outlines.calendarCheck, { size: 21 })
export const CheckCircle = drawing('CheckCircle', outlines.checkCircle, { size: 21 })
export const DeleteIcon = drawing('DeleteIcon', outlines.bin, { viewBox: [13, 16], size: 16 })
export const Envelope = drawing('Envelope', outlines.envelope, { viewBox: [16, 16], size: 16 })
export const Padlock = drawing('Padlock', outlines.padlock, { size: 24 })
export const ExclamationCircle = drawing('ExclamationCircle', outlines.exclamationCircle)
export const PhoneStep = drawing('PhoneStep', outlines.phoneStep, { viewBox: [15, 20], size: 20 })
export const Finisher = drawing('Finisher', outlines.finisher, { size: 20 })
export const InfiniteChallenge = drawing('InfiniteChallenge', outlines.infiniteChallenge)
export const LeaveGroupIcon = drawing('LeaveGroupIcon', outlines.leaveGroup)

// The tabs of the emoji picker.
const tab = { viewBox: [16, 16], size: 16 } as const

export const Smiley = drawing('Smiley', outlines.smiley, tab)
export const AnimalPrint = drawing('AnimalPrint', outlines.animalPrint, tab)
export const AppleFruit = drawing('AppleFruit', outlines.appleFruit, tab)
export const SoccerBall = drawing('SoccerBall', outlines.soccerBall, tab)
export const Car = drawing('Car', outlines.car, tab)
export const LightBulb = drawing('LightBulb', outlines.lightBulb, tab)
export const Flag = drawing('Flag', iconOutlines.flag, { viewBox: [18, 22], size: 16 })
