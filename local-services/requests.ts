import type { FastifyRequest } from 'fastify'

import type { PagedList } from '@/engine/utils/records'

import type { Member, World } from './world'

/** Ends the request with this status. The fields of `body` are added to the message in the response. */
export const refuse = (status: number, message: string, body?: object): never => {
  throw Object.assign(new Error(message), { statusCode: status, body })
}

/** Returns the record. Without one, the request ends with status 404. */
export const found = <Item>(record: Item | null | undefined, name = 'record'): Item =>
  record ?? refuse(404, `There is no such ${name}`)

/** The token of a member's sign-in. Tests can use number 0 without signing in. */
export const tokenOf = ({ _id }: Pick<Member, '_id'>, signIn = 0) => `tok-${_id}-${signIn}==`

export const memberOfToken = (world: World, token: string | undefined): Member | undefined => {
  const [, id = '', signIn] = /^tok-([0-9a-f]{24})-(\d+)==$/.exec(token ?? '') ?? []
  const member = world.members.get(id)
  if (!member || member.isDeleted) return undefined
  const number = Number(signIn)
  return number > member.refusedSignIns && number <= member.signIns ? member : undefined
}

/** Returns the signed-in member. With a missing or unknown token, the request ends with status 401. */
export const requireMember = (world: World, request: FastifyRequest): Member =>
  memberOfToken(world, request.headers.authorization) ??
  refuse(401, 'The token is missing or unknown')

/** Returns the signed-in member. If the path names another member, the request ends with status 403. */
export const requireSelf = (world: World, request: FastifyRequest, id: string): Member => {
  const member = requireMember(world, request)
  return member._id === id ? member : refuse(403, 'These are the records of another member')
}

/**
 * One page of a list, by `skip` and `limit`. `count` is the length of the page, or with `countsAll`
 * that of the list.
 */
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

/**
 * Whether one of the names contains the text, in any letter case. Without a text, everything
 * matches.
 */
export const holdsText = (search: string | undefined, ...names: (string | undefined)[]) =>
  !search || names.some(name => name?.toLowerCase().includes(search.toLowerCase()))
