/** The part of the team tab that the More menu uses. */
export { TeamInteractionIcon } from './teamIcons'
