import type { FastifyRequest } from 'fastify'

import type { PagedList } from '@/engine/utils/records'

import type { Member, World } from './world'

/** Ends the request with this status; `body` lies beside the message. */
export const refuse = (status: number, message: string, body?: object): never => {
  throw Object.assign(new Error(message), { statusCode: status, body })
}

/** The record, or the answer 404. */
export const found = <Item>(record: Item | null | undefined, name = 'record'): Item =>
  record ?? refuse(404, `There is no such ${name}`)

/** The token of a sign-in. Number 0 needs none: it is always good. */
export const tokenOf = ({ _id }: Pick<Member, '_id'>, signIn = 0) => `tok-${_id}-${signIn}==`

export const memberOfToken = (world: World, token: string | undefined): Member | undefined => {
  const [, id = '', signIn] = /^tok-([0-9a-f]{24})-(\d+)==$/.exec(token ?? '') ?? []
  const member = world.members.get(id)
  if (!member || member.isDeleted) return undefined
  const number = Number(signIn)
  return number > member.refusedSignIns && number <= member.signIns ? member : undefined
}

/** Who asks; 401 for a missing or unknown token. */
export const requireMember = (world: World, request: FastifyRequest): Member =>
  memberOfToken(world, request.headers.authorization) ??
  refuse(401, 'The token is missing or unknown')

/** Who asks, when it is the member that the path names; 403 for another one's records. */
export const requireSelf = (world: World, request: FastifyRequest, id: string): Member => {
  const member = requireMember(world, request)
  return member._id === id ? member : refuse(403, 'These are the records of another member')
}

/** One page of a list, by `skip` and `limit`. `count` is the number of records in it, or of all. */
export const page = <Item>(
  list: Item[],
  query: unknown,
  { countsAll = false } = {},
): PagedList<Item> & { meta: { skip: number; limit: number; hasNext: boolean; count: number } } => {
  const { skip, limit } = pageBounds(query)
  const data = list.slice(skip, skip + limit)
  const hasNext = skip + limit < list.length
  return { data, meta: { count: countsAll ? list.length : data.length, skip, limit, hasNext } }
}

export const pageBounds = (query: unknown) => {
  const { skip, limit } = query as { skip?: string; limit?: string }
  return { skip: wholeNumber(skip) ?? 0, limit: wholeNumber(limit) ?? 20 }
}

const wholeNumber = (text: string | undefined) =>
  /^\d+$/.test(text ?? '') ? Number(text) : undefined

/** Whether one of the names holds the text, in any letter case; an absent text fits all. */
export const holdsText = (search: string | undefined, ...names: (string | undefined)[]) =>
  !search || names.some(name => name?.toLowerCase().includes(search.toLowerCase()))
