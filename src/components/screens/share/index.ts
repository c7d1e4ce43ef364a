/** The part of the share screens that the home tab and the races use. */
export { ShareRaceButton } from './ShareRaceButton'
