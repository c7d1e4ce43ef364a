/** What the home tab and the races show of the sharing. */
export { ShareRaceButton } from './ShareRaceButton'
