import { getAge, type DateValue } from './age'
import { firstCharacter } from './firstCharacter'
import type { RankingUser, User } from './records'
import { getValueAtPath } from './values'

export function getInitials(firstName?: string | null, lastName?: string | null): string {
  return [firstName, lastName].map(name => firstCharacter(name).toUpperCase()).join('')
}

/** "Ana R." */
export function getNameAbbreviation(firstName?: string | null, lastName?: string | null): string {
  return `${firstName ?? ''} ${firstCharacter(lastName)}.`
}

export function getAgeFromBirthday(birthday?: DateValue, date?: DateValue): number | undefined {
  return getAge(birthday, date ?? undefined)
}

export function isMissingUserInfos(user?: Pick<User, 'first_name' | 'last_name'> | null): boolean {
  return Boolean(user) && !(user?.first_name && user.last_name)
}

/** Whether the member of a ranking row still has an account. */
export function isActiveUser(user?: Pick<RankingUser, 'isActive'> | null): boolean {
  return Boolean(user) && user?.isActive !== false
}

/** Groups are whole records or only ids, depending on the request. */
interface GroupMember {
  groups?: { group?: string | { _id?: string } | null }[]
}

export function isUserHasGroup(user?: GroupMember | null): boolean {
  return Boolean(getUserGroupId(user))
}

/** The first membership is the member's team. */
export function getUserGroupId(user?: GroupMember | null): string | undefined {
  const group = user?.groups?.[0]?.group
  return (typeof group === 'string' ? group : group?._id) || undefined
}

/** The fields that a race asks for and the member has not filled. */
export function getMissingChallengePreregistrationConfig({
  user,
  registrationConfig,
}: {
  user?: Partial<User> | null
  /** Field name to the path of its value: {gender: "user.gender"} */
  registrationConfig?: Record<string, string> | null
}): string[] {
  return Object.entries(registrationConfig ?? {})
    .filter(([, path]) => path && !getValueAtPath({ user }, path))
    .map(([field]) => field)
}

export const userUtils = {
  getInitials,
  getNameAbbreviation,
  getAgeFromBirthday,
  isMissingUserInfos,
  isActiveUser,
  isUserHasGroup,
  getUserGroupId,
  getMissingChallengePreregistrationConfig,
}
