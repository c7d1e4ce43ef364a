/** What the More menu shows of the team tab. */
export { TeamInteractionIcon } from './teamIcons'
