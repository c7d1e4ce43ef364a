import { createContext } from 'react'
import { createContextWrapper } from '../shared/createContextWrapper'

/** The texts, as translation keys, and the picture of a page about teams. */
interface TeamPage {
  title?: string
  subtitle?: string
  img?: unknown
  button?: string
  button2?: string
}

export interface TeamSettings {
  team?: TeamPage
  members?: TeamPage
  ranking?: TeamPage & {
    /** Whether groups have no company above them. */
    hasSingleLevelGroups?: boolean
    /** The captions of the two figures at the head of a team hub. */
    page?: { header?: { stats1?: string; stats2?: string } }
  }
}

/** The contexts provider in the shell sets the value. */
export const TeamContext = createContext<TeamSettings | undefined>({})

export const withTeamContext = createContextWrapper(TeamContext, ({ team, members, ranking }) => ({
  teamContext: team,
  membersContext: members,
  rankingContext: ranking,
}))
