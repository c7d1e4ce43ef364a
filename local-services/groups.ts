import type { FastifyInstance } from 'fastify'

import type { Group, ResourceGroupList } from '@/engine/utils/records'

import { idOf } from './data/sample'
import { found, holdsText, page, pageBounds, refuse, requireMember, requireSelf } from './requests'
import { groupRecord, newId, type ChallengeTeam, type Member, type World } from './world'

/** Companies with their teams, and the teams that members create inside a challenge. */
export const registerGroups = (app: FastifyInstance, world: World) => {
  registerCompanies(app, world)
  registerChallengeTeams(app, world)
}

const registerCompanies = (app: FastifyInstance, world: World) => {
  app.get<{ Querystring: { _id?: string; childOf?: string; code?: string; clientId?: string } }>(
    '/groups/groups',
    request => {
      const { code, clientId } = request.query
      const id = request.query._id ?? request.query.childOf
      const group = id
        ? world.groups.get(id)
        : [...world.groups.values()].find(held => code && held.code === code)
      if (!group || !isOpenTo(world, group._id, clientId)) return { results: [] }
      return { results: [groupRecord(world, group, { withChildren: true })] }
    },
  )

  app.get<{ Querystring: { clientId?: string; search?: string; isActive?: string } }>(
    '/groups/groups/parents',
    request => {
      const { clientId, search, isActive } = request.query
      const { skip, limit } = pageBounds(request.query)
      const companies = [...world.groups.values()]
        .filter(
          ({ _id, parent, name, isDeleted }) =>
            !parent &&
            isOpenTo(world, _id, clientId) &&
            holdsText(search, name) &&
            !(isActive === 'true' && isDeleted),
        )
        .sort((one, other) => (one.name ?? '').localeCompare(other.name ?? ''))
      return {
        results: companies.slice(skip, skip + limit).map(company => groupRecord(world, company)),
      }
    },
  )

  app.get<{ Params: { id: string }; Querystring: { withSubGroup?: string } }>(
    '/groups/groups/:id',
    request => {
      requireMember(world, request)
      const group = found(world.groups.get(request.params.id), 'group')
      const withChildren = request.query.withSubGroup === 'true'
      return { results: [groupRecord(world, group, { withChildren })] }
    },
  )
}

const TEAMS = '/groups/groups/resourceType/challenge/resourceId/:challenge'

interface TeamBody {
  name?: string
  display?: ChallengeTeam['display']
}

const registerChallengeTeams = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { challenge: string }; Querystring: { code?: string } }>(
    TEAMS,
    (request): ResourceGroupList => {
      requireMember(world, request)
      const { code } = request.query
      const teams = teamsOf(world, request.params.challenge)
      const { data, meta } = page(
        code ? teams.filter(team => team.code === code) : teams,
        request.query,
      )
      return {
        data: data.map(team => teamRecord(world, team)),
        metaData: { hasNext: meta.hasNext },
      }
    },
  )

  app.get<{ Params: { challenge: string } }>(`${TEAMS}/count`, request => {
    requireMember(world, request)
    return { count: teamsOf(world, request.params.challenge).length }
  })

  app.get<{ Params: { challenge: string; team: string }; Querystring: { withMembers?: string } }>(
    `${TEAMS}/:team`,
    request => {
      requireMember(world, request)
      const { challenge, team: id } = request.params
      const team = found(
        teamsOf(world, challenge).find(({ _id }) => _id === id),
        'team',
      )
      return teamRecord(world, team, { withMembers: request.query.withMembers === 'true' })
    },
  )

  app.post<{ Params: { challenge: string }; Body: TeamBody }>(TEAMS, request => {
    const founder = requireMember(world, request)
    const challenge = found(world.challenges.get(request.params.challenge), 'challenge')
    refuseSecondTeam(world, challenge._id, founder)
    const name = request.body.name?.trim() || refuse(400, 'A team needs a name')
    const team: ChallengeTeam = {
      _id: newId(world, 'bb'),
      challenge: challenge._id,
      name,
      code: freeCode(world),
      display: request.body.display ?? {},
      capacity: challenge.teamCapacity ?? 4,
      createdAt: new Date().toISOString(),
      members: [{ user: founder._id, rank: 'leader' }],
    }
    world.teams.set(team._id, team)
    return teamRecord(world, team, { withMembers: true })
  })

  app.put<{ Params: { team: string }; Body: TeamBody }>(`${TEAMS}/:team`, request => {
    const member = requireMember(world, request)
    const team = found(world.teams.get(request.params.team), 'team')
    const isLeader = team.members.some(({ user, rank }) => user === member._id && rank === 'leader')
    if (!isLeader) refuse(403, 'Only its leader may change a team')
    const { name, display } = request.body
    if (name) team.name = name
    if (display) team.display = { ...team.display, ...display }
    return teamRecord(world, team, { withMembers: true })
  })

  app.post<{ Params: { user: string; team: string } }>(
    '/groups/users/:user/groups/:team/resourceType/challenge/join',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const team = found(world.teams.get(request.params.team), 'team')
      refuseSecondTeam(world, team.challenge, member)
      if (team.members.length >= team.capacity) refuse(409, 'This team is full')
      team.members.push({ user: member._id, rank: 'member' })
      return teamRecord(world, team, { withMembers: true })
    },
  )
}

/**
 * Whether the client offers this group. A client made for one company offers only that company's
 * groups.
 */
export const isOpenTo = (world: World, groupId: string, clientId: string | undefined) => {
  const closedFor = closedClients[clientId ?? '']
  return !closedFor || topOf(world, groupId) === closedFor
}

const closedClients: Record<string, string | undefined> = { [idOf('c', 3)]: idOf('b', 3) }

const topOf = (world: World, groupId: string): string => {
  const parent = world.groups.get(groupId)?.parent
  return parent ? topOf(world, parent) : groupId
}

const teamsOf = (world: World, challenge: string) =>
  [...world.teams.values()].filter(team => team.challenge === challenge)

const refuseSecondTeam = (world: World, challenge: string, member: Member) => {
  const hasTeam = teamsOf(world, challenge).some(({ members }) =>
    members.some(({ user }) => user === member._id),
  )
  if (hasTeam) refuse(409, 'You have a team in this challenge already')
}

/** An unused code of six characters, without those that look alike, such as 0 and O. */
const freeCode = (world: World): string => {
  const signs = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'
  const code = Array.from(
    { length: 6 },
    () => signs[Math.floor(Math.random() * signs.length)],
  ).join('')
  return [...world.teams.values()].some(team => team.code === code) ? freeCode(world) : code
}

const teamRecord = (world: World, team: ChallengeTeam, { withMembers = false } = {}): Group => {
  const { challenge: _challenge, members, ...record } = team
  return {
    ...record,
    membersCount: members.length,
    ...(withMembers && {
      members: members.map(({ user, rank }) => {
        const { first_name, last_name, picture } = world.members.get(user) ?? {}
        return { _id: user, first_name, last_name, picture, rank }
      }),
    }),
  }
}
