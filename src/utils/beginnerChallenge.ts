import type { Challenge } from '@/engine/utils/records'

type Named = Pick<Challenge, 'name' | 'slug'>

/** Compares two challenges for `sort`, which puts the one for beginners first. */
export const sortBeginnerChallenge = (a: Named, b: Named): -1 | 0 | 1 => {
  if (isForBeginners(a)) return -1
  return isForBeginners(b) ? 1 : 0
}

const isForBeginners = ({ name, slug }: Named) =>
  Boolean(name?.includes('beginnerchallenge') || slug?.includes('beginner-challenge'))
